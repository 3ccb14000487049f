/*
 * Shows one checkbox per carrier in a modal sheet and gives the chosen labels back to whoever
 * opened it. The ticks stay inside the sheet until a button closes it: apply returns them as they
 * stand, while reset returns an empty list at once, whatever is ticked.
 */
import { useState } from 'react';
import { Button } from '#/design_system/widgets/forms/button';
import { ButtonsGroup } from '#/design_system/widgets/forms/buttons_group';
import { Checkbox } from '#/design_system/widgets/forms/choices/checkbox';
import { Page } from '#/design_system/widgets/navigation/page';
import { i18n } from '#/i18n';
import { modal, type Page as RouterPage } from '#/platform/router/page';
import { useClose } from '#/platform/router/view';
import { carriersTitle } from './search_filters';

type Props = {
  carriers: readonly string[];
  selected: readonly string[];
  /** Whether the choice is between kinds of trains. */
  trainExpected: boolean;
};

/** Asks for the carriers to travel with; none stands for all. Gives nothing when the passenger turns back. */
export const CarriersSheet: RouterPage<Props, readonly string[]> = modal(async () => ({ default: Carriers }), {
  open: 0.5,
});

function Carriers({ carriers, selected, trainExpected }: Props) {
  // New ticks go to the end: with A selected, ticking C and then B gives A, C, B, and clearing C
  // leaves A, B. The prop is read for the first render alone, so a later change doesn't reach an
  // open sheet. A selected label that `carriers` lacks has no checkbox and stays in the result.
  const [chosen, choose] = useState(selected);
  const close = useClose(CarriersSheet);
  return (
    <Page
      title={carriersTitle(trainExpected)}
      footer={
        <ButtonsGroup axis="horizontal" expand>
          <Button action={() => close(chosen)}>{i18n('apply')}</Button>
          <Button kind="secondary" action={() => close([])}>
            {i18n('reset')}
          </Button>
        </ButtonsGroup>
      }
    >
      <ul>
        {carriers.map((carrier) => (
          <li key={carrier}>
            <Checkbox
              row
              checked={chosen.includes(carrier)}
              onChange={(isChosen) =>
                choose(isChosen ? [...chosen, carrier] : chosen.filter((other) => other !== carrier))
              }
            >
              {carrier}
            </Checkbox>
          </li>
        ))}
      </ul>
    </Page>
  );
}

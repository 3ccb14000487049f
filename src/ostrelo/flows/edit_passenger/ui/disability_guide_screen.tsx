/*
 * Asks which guide option, if any, applies to the named passenger, and hands the answer back to
 * whoever opened the page. While the page is open the choice is only an option's value; the button
 * looks up the whole option and closes with it.
 */
import { useState } from 'react';
import { Button } from '#/design_system/widgets/forms/button';
import { RadioGroup } from '#/design_system/widgets/forms/choices/radio_group';
import { Page } from '#/design_system/widgets/navigation/page';
import { Separator } from '#/design_system/widgets/shapes/separator';
import { i18n } from '#/i18n';
import { useClose } from '#/platform/router/view';
import { type DisabilityGuideArgs, DisabilityGuideScreenRoute } from '../edit_passenger_pages';
import css from './disability_guide_screen.module.css';

export default function DisabilityGuideScreen({ guideGroup, guideOption, passengerName }: DisabilityGuideArgs) {
  const close = useClose(DisabilityGuideScreenRoute);
  const { descriptionLabels, guideOptions, label, notAGuideLabel } = guideGroup;
  // Undefined is the value of the extra last radio, the one labelled notAGuideLabel, so without an
  // earlier guideOption that radio starts out selected. On validation find then matches none of
  // the real options, and the page closes with guideOption undefined.
  const [selected, select] = useState(guideOption?.value);
  return (
    <Page
      title={label}
      footer={
        <Button action={() => close({ guideOption: guideOptions.find(({ value }) => value === selected) })}>
          {i18n('validate')}
        </Button>
      }
    >
      <div className={css.guide}>
        <h2>{passengerName}</h2>
        <Separator kind="rule" />
        {descriptionLabels.map((text, index) => (
          <p key={index}>{text}</p>
        ))}
        <RadioGroup
          look="cards"
          label={label}
          options={[...guideOptions, { label: notAGuideLabel, value: undefined }]}
          selected={selected}
          onSelect={select}
        />
      </div>
    </Page>
  );
}

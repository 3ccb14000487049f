/*
 * Renders the kinds of folded bikes as expandable cards, with the carriers that take them and,
 * where known, their size limits. The parent component holds which card is open, so opening one
 * closes the other. The size limits are a line with a tooltip button, which pushes a sheet that
 * lists them per carrier.
 */
import { useState } from 'react';
import { TooltipButton } from '#/design_system/widgets/components/tooltip_button';
import { findIcon } from '#/design_system/widgets/icons/catalogue';
import { Icon } from '#/design_system/widgets/icons/icon';
import { Page } from '#/design_system/widgets/navigation/page';
import { ExpandedCard } from '#/design_system/widgets/shapes/expanded_card';
import { Separator } from '#/design_system/widgets/shapes/separator';
import { modal, type Page as RouterPage } from '#/platform/router/page';
import { useRouter } from '#/platform/router/view';
import type {
  FoldedBikeDetailDimension,
  FoldedBikeDimension,
  FoldedBikeType,
} from '#/sdk_model/itinerary_request/bike_panel_informations';
import { ConveyerDimensions, Conveyers } from './conveyers';
import css from './folded_bikes.module.css';

/** The kinds of folded bikes, one of them open at a time. */
export function FoldedBikes({ types }: { types: readonly FoldedBikeType[] }) {
  // Holds the type object itself and is compared by identity, so a list rebuilt with new objects
  // would show its cards closed. Undefined means that none is open.
  const [selected, select] = useState<FoldedBikeType>();
  return types.map((type) => {
    // The title is the key of the card, so two types must not share one.
    const { conveyers, dimension, icon, otherConveyers, subTitle, title } = type;
    return (
      <ExpandedCard
        key={title}
        isOpen={type === selected}
        onToggle={(isOpen) => select(isOpen ? type : undefined)}
        title={
          <span className={css.type}>
            <Icon name={findIcon(icon)} />
            <span>
              <b>{title}</b>
              {subTitle && <small>{subTitle}</small>}
            </span>
          </span>
        }
      >
        <div className={css.content}>
          <Conveyers conveyers={conveyers} />
          <Separator kind="rule" />
          <Conveyers conveyers={[otherConveyers]} />
          {dimension && <Dimension dimension={dimension} />}
        </div>
      </ExpandedCard>
    );
  });
}

/**
 * Its component is written in place, but the route still takes a loader, hence the async function
 * that gives a module-like object with a default.
 */
const DimensionSheet: RouterPage<FoldedBikeDetailDimension> = modal(
  async () => ({
    default: ({ title, conveyersDimension }) => (
      <Page title={title}>
        <ConveyerDimensions conveyers={conveyersDimension} />
      </Page>
    ),
  }),
  { open: 0.5 },
);

/**
 * The details travel as the arguments of the sheet, which therefore has nothing to load or look
 * up.
 */
function Dimension({ dimension: { details, title } }: { dimension: FoldedBikeDimension }) {
  const router = useRouter();
  return (
    <p className={css.dimension}>
      <Icon name="Typology/bike_circle_folded" />
      {title}
      <TooltipButton onOpen={() => void router.push(DimensionSheet(details))} />
    </p>
  );
}

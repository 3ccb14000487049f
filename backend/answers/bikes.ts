/*
 * Builds one fixed answer about bikes with two panels, one for folded or dismantled bikes and one
 * for bikes left as they are. Small local helpers bind the labels once, and the answer at the end
 * is put together from them. Nothing depends on a journey: the request's labels alone change the
 * wording and the way prices are written.
 */
import {
  BikePanel,
  BikePanelInformations,
  ConveyerBikePanelInformation,
  ConveyerDimension,
  ConveyerPrice,
  FoldedBikeDetailDimension,
  FoldedBikeDimension,
  FoldedBikeType,
  FoldedBikeTypePanel,
  UnFoldedBikeTypePanel,
} from '#/sdk_model/itinerary_request/bike_panel_informations';
import type { Labels } from '../labels';
import type { Mode } from '../railway/timetable';
import { siteLink } from './legal';
import { icon, logos } from './trains';

/** How bikes travel: what they cost as they are, and how small they must be to travel for nothing. */
export function bikePanelsFor({ price, texts }: Labels): BikePanelInformations {
  const { bikes, help, trains } = texts;
  const panel = (title: string, iconName: string) =>
    new BikePanel({ icon: icon('Typology', iconName), moreInformationsLink: siteLink(help, 'velo'), title });
  // A mode without a logo gets an empty icon name, so the list still has one entry. hasTitle
  // concerns the price alone and stays off unless the caller asks for it.
  const conveyer = (mode: Mode, subTitle: string, priceLabel: string, hasTitle = false) =>
    new ConveyerBikePanelInformation({
      icons: [logos[mode] ?? ''],
      price: new ConveyerPrice({ hasTitle, priceLabel }),
      subTitle,
      title: trains[mode],
    });
  const forNothing = (mode: Mode) => conveyer(mode, bikes.whileSpace, bikes.free);
  // The value is shown as written and is not translated, since it holds just numbers and a unit.
  const size = (mode: Mode, value: string) =>
    new ConveyerDimension({ icons: [logos[mode] ?? ''], iconsDescription: trains[mode], value });

  // Prices are given in cents, so the 1000 charged on HST and INTERCITY for an unfolded bike is 10
  // euros. LORIQ takes bikes for nothing in both panels.
  return new BikePanelInformations({
    foldedBikeTypePanel: new FoldedBikeTypePanel({
      bikePanel: panel(bikes.folded, 'bike_circle_folded'),
      foldedBikeTypes: [
        new FoldedBikeType({
          conveyers: [forNothing('HST'), forNothing('INTERCITY')],
          icon: icon('Typology', 'bike_circle_folded'),
          otherConveyers: forNothing('LORIQ'),
          title: bikes.folding,
        }),
        new FoldedBikeType({
          conveyers: [forNothing('HST'), forNothing('INTERCITY')],
          dimension: new FoldedBikeDimension({
            details: new FoldedBikeDetailDimension({
              conveyersDimension: [size('HST', '130 × 90 cm'), size('INTERCITY', '120 × 90 cm')],
              title: bikes.largestCover,
            }),
            title: bikes.cover,
          }),
          icon: icon('Typology', 'bike_nested'),
          otherConveyers: forNothing('LORIQ'),
          subTitle: bikes.inCover,
          title: bikes.dismantled,
        }),
      ],
    }),
    unfoldedBikeTypePanel: new UnFoldedBikeTypePanel({
      bikePanel: panel(bikes.unfolded, 'bike_default'),
      cancelLabel: bikes.remove,
      conveyers: [
        conveyer('HST', bikes.reserved, price(1000), true),
        conveyer('INTERCITY', bikes.reserved, price(1000)),
        forNothing('LORIQ'),
      ],
      title: bikes.introduction,
      validateLabel: bikes.add,
    }),
  });
}

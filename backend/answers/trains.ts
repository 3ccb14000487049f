/*
 * Describes a train to the app: its name, logo, icon and services on board. Nearly everything is
 * looked up by the train's mode in small tables, with the wording taken from the labels of the
 * call. The tables for logos and services need an entry for each mode.
 */
import { IconId } from '#/sdk_model/common/icons_and_links';
import { ShortItineraryIcon } from '#/sdk_model/itinerary_results/short_itinerary_icon';
import { OnBoardService } from '#/sdk_model/trips/services';
import { Transporter } from '#/sdk_model/trips/ticket_consultation';
import type { Labels } from '../labels';
import type { Mode, Train } from '../railway/timetable';

export const icon = (iconGroup: string, iconName: string) => new IconId({ iconGroup, iconName });

/** The names of the logos. Coaches have none. */
export const logos: Readonly<Record<Mode, string | undefined>> = {
  HST: 'grande_vitesse',
  INTERCITY: 'intercity',
  LORIQ: 'loriq',
  COACH: undefined,
};
/**
 * Coaches get the bus, while the other modes share one icon and differ by logo and label.
 */
const modeIcon = (mode: Mode) => icon('Transports', mode === 'COACH' ? 'bus' : 'train');

export const nameOf = ({ mode, number }: Train, { texts }: Labels): string => `${texts.trains[mode]} ${number}`;

export const transporterOf = (train: Train, labels: Labels) =>
  new Transporter({
    code: train.mode,
    description: nameOf(train, labels),
    logo: logos[train.mode],
    modeIcon: modeIcon(train.mode),
    number: train.number,
  });

export const iconOf = ({ mode }: Train, { texts }: Labels) =>
  new ShortItineraryIcon({ iconId: modeIcon(mode), iconSource: 'DS_ICON', label: texts.trains[mode] });

/**
 * Each code serves as icon name and as key of its text, so a new one needs both. The constant type
 * lets the compiler check the keys.
 */
const onBoard = {
  HST: ['wifi', 'electricity', 'bar'],
  INTERCITY: ['electricity'],
  LORIQ: [],
  COACH: ['wifi'],
} as const;

/**
 * The code is sent in capitals, so wifi goes out as WIFI with the icon still named wifi. LORIQ
 * gives an empty list.
 */
export const servicesOn = ({ mode }: Train, { texts }: Labels) =>
  onBoard[mode].map(
    (code) =>
      new OnBoardService({ code: code.toUpperCase(), icon: icon('ServicesOnBoard', code), label: texts.onBoard[code] }),
  );

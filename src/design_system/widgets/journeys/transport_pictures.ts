import { findIcon } from '#/design_system/widgets/icons/catalogue';
import type { IconName } from '#/design_system/widgets/icons/icon';

const modes: Readonly<Record<string, IconName>> = {
  BIKE: 'Typology/bike_default',
  BUS: 'Transports/bus_default',
  CABLE_CAR: 'Transports/cable_car',
  CAR: 'Transports/car',
  CAR_AGREEMENT: 'Transports/bus',
  COACH: 'Transports/bus',
  FOOT: 'Walk/walking',
  FUNICULAR: 'Transports/funicular',
  HALVEX: 'Transports/train',
  HST: 'Transports/train',
  INTERCITY: 'Transports/train',
  LORIQ: 'Transports/train',
  METRO: 'Transports/metro_empty',
  OTHER_TRAIN: 'Transports/train',
  RAPID_TRANSIT: 'Transports/corlina_default',
  RER: 'Transports/rer_default',
  SHUTTLE: 'Transports/bus',
  TRAIN: 'Transports/train',
  TRAMWAY: 'Transports/tramway_default',
  WAITING: 'Walk/waiting',
};

/** The icon of a means of transport, in the backend's words. */
export const modeIcon = (mode: string): IconName | undefined =>
  Object.hasOwn(modes, mode.toUpperCase()) ? modes[mode.toUpperCase()] : undefined;

const networks: Readonly<Record<string, IconName>> = {
  accessibility: 'Services/accessibility',
  idfm_logo: 'CardsAndSubscriptions/idfm_logo',
  metro: 'Transports/metro_empty',
};

/** The sign of a line or network that the backend names like a file: "metro-2", "/lines/tramway-t3a.svg". */
export function lineSign(file: string): IconName | undefined {
  const name = file.toLowerCase().replace(/^.*\/|\.svg$/g, '');
  const iconName = name.replace('tramway-t', 'tramway-').replaceAll('-', '_');
  return Object.hasOwn(networks, name) ? networks[name] : findIcon({ iconGroup: 'Transports', iconName });
}

/** The logo of a transporter in the colour of the text around it, else in its own. */
export function inlineLogo(code: string): IconName | undefined {
  const name = code.toLowerCase().replace(/_monochrome$/, '');
  return (
    findIcon({ iconGroup: 'Supplier', iconName: `${name}_monochrome` }) ??
    findIcon({ iconGroup: 'Supplier', iconName: name })
  );
}

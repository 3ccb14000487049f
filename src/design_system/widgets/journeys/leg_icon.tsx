import { Spoken } from '#/design_system/widgets/components/spoken';
import { Icon, type IconName } from '#/design_system/widgets/icons/icon';
import { type Line, modeCode } from '#/sdk_model/traffic/transit_lines';
import { LineLabel } from './line_label';
import { lineSign, modeIcon } from './transport_pictures';
import css from './leg_icon.module.css';

type Look = {
  icons: readonly IconName[];
  /** The kind of line in the names of its signs. */
  signs?: string;
  /** Which names stand beside the icon where the line has no sign. */
  names: 'all' | 'short' | 'wanted' | 'none';
};

const train: Look = { icons: ['Transports/train'], names: 'wanted' };
const bus: Look = { icons: ['MEA/work_on_railway_mea', 'Transports/bus_default'], names: 'all' };
const walk: Look = { icons: ['Walk/walking'], names: 'none' };
const tramway: Look = { icons: ['Transports/tramway_default'], signs: 'tramway', names: 'short' };
const rer: Look = { icons: ['Transports/rer_default'], signs: 'rer', names: 'short' };

const looks: Readonly<Record<string, Look>> = {
  BOARDING: walk,
  BUS: bus,
  BUS_CORLINA: bus,
  COACH: { icons: ['Transports/bus'], names: 'all' },
  FOOT: walk,
  HST: train,
  INTERCITY: train,
  LANDING: walk,
  LORIQ: { icons: ['Transports/corlina_simple'], names: 'wanted' },
  METRO: { icons: ['Transports/metro_empty'], signs: 'metro', names: 'short' },
  NOCTILIEN: { icons: ['Transports/noctilien_logo'], names: 'all' },
  OTHER_TRAIN: train,
  RAPID_TRANSIT: { icons: ['Transports/corlina_default'], signs: 'corlina', names: 'short' },
  RER: rer,
  TRAIN: train,
  TRAMWAY: tramway,
  TRAM_TRAIN: tramway,
};

function lookOf({ mode, network }: Line): Look {
  const code = modeCode(mode);
  if (code === 'RAPID_TRANSIT' && network?.includes('RER')) return rer;
  return looks[code] ?? { icons: [modeIcon(code) ?? 'Transports/train'], names: 'none' };
}

/** A line of a network: its means of transport, and its sign or its name on its colour. */
export function LegIcon({ line, duration }: { line: Line; duration?: string }) {
  const { id, name = '', color, textColor, showLineIcon } = line;
  const { icons, signs, names } = lookOf(line);
  const sign = signs && (lineSign(`${signs}-${name}`) ?? lineSign(`${signs}-${id}`));
  const isNamed = { all: true, short: name.length <= 3, wanted: showLineIcon, none: false }[names];
  return (
    <span className={css.leg}>
      <Spoken as={[name, duration].filter(Boolean).join(', ')}>
        <span className={css.leg}>
          {icons.map((icon) => (
            <Icon key={icon} name={icon} />
          ))}
          {sign && <Icon name={sign} />}
          {!sign && name && isNamed && (
            <LineLabel color={color} textColor={textColor}>
              {name}
            </LineLabel>
          )}
        </span>
      </Spoken>
    </span>
  );
}

import type { ReactNode } from 'react';
import { colorFromHex, colorOnBackground } from '#/design_system/theme/colors';
import { Spoken } from '#/design_system/widgets/components/spoken';
import { findIcon } from '#/design_system/widgets/icons/catalogue';
import { Icon } from '#/design_system/widgets/icons/icon';
import type { VehiclePosition } from '#/sdk_model/traffic/disruption_and_real_time_labels';
import css from './timeline.module.css';

type TimelineProps = {
  /** Shows where one vehicle runs, with no ways on foot between. */
  isRun?: boolean;
  children: ReactNode;
};

/** A journey from top to bottom: times, the line with its stops, and what happens there. */
export const Timeline = ({ isRun = false, children }: TimelineProps) => (
  <ol className={css.timeline} data-run={isRun}>
    {children}
  </ol>
);

/** What the bar beside a row shows above or below its dot: the ride, or where the vehicle goes without the passenger. */
type Band = 'line' | 'rest';

export type BarProps = {
  above?: Band | undefined;
  below?: Band | undefined;
  hasDot?: boolean;
  tone?: 'line' | 'rest' | 'place' | 'deleted';
  /** Of the line, as the backend sends colours. */
  color?: string | undefined;
  /** Sets the stop beside the planned route. */
  isBranch?: boolean;
  /** Ends the row with a turn away from the planned route, or back to it. */
  turn?: { to: 'away' | 'back'; isRidden: boolean } | undefined;
  vehicle?: VehiclePosition | undefined;
};

type RowProps = BarProps & {
  time?: string | undefined;
  duration?: string | undefined;
  /** What a disruption makes of the time or duration. */
  changed?: string | undefined;
  isDeleted?: boolean;
  isBoarding?: boolean;
  /** What screen readers say in place of the time or duration. */
  spoken?: string | undefined;
  children?: ReactNode;
};

export function TimelineRow(row: RowProps) {
  const { time, duration, changed, isDeleted = false, spoken, isBoarding = false, children } = row;
  const { above, below, hasDot = false, tone = 'line', color, isBranch = false, turn, vehicle } = row;
  const planned = time ?? duration;
  const hasColor = tone === 'line';
  return (
    <li
      className={css.row}
      data-above={above}
      data-below={below}
      data-tone={tone}
      data-boarding={isBoarding}
      data-branch={isBranch}
      style={{
        '--line': hasColor ? colorFromHex(color) : undefined,
        '--on-capsule': hasColor ? colorOnBackground(color) : undefined,
      }}
    >
      <div className={css.times}>
        <Spoken as={spoken ?? planned ?? ''}>
          {planned && (
            <span
              className={time === undefined ? css.duration : css.capsule}
              data-changed={!!changed}
              data-deleted={isDeleted}
            >
              {changed || planned}
            </span>
          )}
          {changed && <s>{planned}</s>}
        </Spoken>
      </div>
      <div className={css.bar} data-dot={hasDot} />
      <div className={css.detail}>{children}</div>
      {turn && (
        <svg className={css.turn} viewBox="0 0 40 36" data-ridden={turn.isRidden} aria-hidden>
          {turns[turn.to]}
        </svg>
      )}
      {vehicle && <Vehicle position={vehicle} />}
    </li>
  );
}

/** The rest of the planned route, and the way that the vehicle takes. */
const turns = {
  away: (
    <>
      <path d="M8 18V36" />
      <path d="M8 0V4Q8 18 20 18T32 32V36" />
    </>
  ),
  back: (
    <>
      <path d="M8 0V18" />
      <path d="M32 0V4Q32 18 20 18T8 32V36" />
    </>
  ),
};

function Vehicle({ position: { iconId, state } }: { position: VehiclePosition }) {
  const icon = findIcon(iconId);
  const hasLeft = /^LEFT_STOP(_DIVERTED)?$/.test(state);
  if (!icon || !(hasLeft || state === 'AT_STOP')) return null;
  return (
    <span className={css.vehicle} data-left={hasLeft}>
      <Icon name={icon} />
    </span>
  );
}

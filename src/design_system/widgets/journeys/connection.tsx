import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import { TimelineRow } from './timeline';
import css from './connection.module.css';

type Props = {
  icon: 'foot' | 'waiting';
  label: string;
  duration?: string | undefined;
  /** The exit that leads there best. */
  wayOut?: string | undefined;
  /** Where a walk leads; named by the button that shows it on a map. */
  destination?: string | undefined;
  onNavigate?: (() => void) | undefined;
  /** What screen readers say in place of all these texts. */
  spoken?: string | undefined;
};

/** What lies between two rides: a walk, or a wait. */
export const Connection = ({ icon, label, duration, wayOut, destination = '', onNavigate, spoken }: Props) => (
  <TimelineRow
    duration={duration}
    spoken={spoken || (duration && `${i18n('timeline_legDuration_srLabel')} ${duration}`)}
  >
    <div className={css.connection}>
      {wayOut && (
        <p>
          {i18n('exit_title')}{' '}
          <b>
            {i18n('exit')} {wayOut}
          </b>
        </p>
      )}
      <div className={css.activity}>
        <Icon name={icon === 'foot' ? 'Walk/walking' : 'Walk/waiting'} />
        <span aria-hidden={!!spoken}>{label}</span>
        {onNavigate && (
          <button
            type="button"
            className={css.map}
            aria-label={`${i18n('accessibility_itinerary_wayout_cta')}${destination}`}
            onClick={onNavigate}
          >
            <Icon name="Mobility/map" />
          </button>
        )}
      </div>
    </div>
  </TimelineRow>
);

import type { ReactNode } from 'react';
import { Spoken } from '#/design_system/widgets/components/spoken';
import { Icon } from '#/design_system/widgets/icons/icon';
import { InfoMessage } from '#/design_system/widgets/shapes/info_message';
import { infoMessageTypeNamed } from '#/design_system/widgets/shapes/message_type';
import { i18n } from '#/i18n';
import type { InformationDisruptionLabel } from '#/sdk_model/traffic/disruption_and_real_time_labels';
import { speakTime } from './speak_time';
import { type BarProps, TimelineRow } from './timeline';
import css from './timeline_stop.module.css';

export type Stop = {
  time?: string | undefined;
  /** The time that a disruption makes of it. */
  newTime?: string | undefined;
  name: string;
  /** The station that takes its place. */
  newName?: string | undefined;
  isDeleted?: boolean;
  /** Two lines under the name: first what matters more, such as the platform. */
  information?: string | undefined;
  complement?: string | undefined;
  disruption?: InformationDisruptionLabel | undefined;
  /** What screen readers say in place of all these texts. */
  spoken?: string | undefined;
  /** Stands under the texts, such as a link. */
  children?: ReactNode;
};

type Props = Stop & BarProps & { side?: 'departure' | 'arrival' };

/** A place where a vehicle stops, or where the journey begins or ends. */
export function TimelineStop({ side, ...stop }: Props) {
  const { name, newTime, newName, isDeleted, information, complement, disruption, spoken, children } = stop;
  return (
    <TimelineRow hasDot {...stop} changed={newTime} spoken={spoken || speakTime(stop, side)}>
      <div className={css.stop} aria-hidden={!!spoken}>
        <b>
          {isDeleted && <Icon name="MEA/train_delete" size={20} />}
          <Name {...stop} />
        </b>
        {disruption?.icon && disruption.message ? (
          <InfoMessage type={infoMessageTypeNamed(disruption.icon)}>{disruption.message}</InfoMessage>
        ) : (
          newName && <s aria-hidden>{name}</s>
        )}
        {information && <span className={css.information}>{information}</span>}
        {complement && <span className={css.complement}>{complement}</span>}
      </div>
      {children}
    </TimelineRow>
  );
}

function Name({ name, newName, isDeleted }: Stop) {
  if (newName) return <Spoken as={`${i18n('accessibility_meaIcon_warning')}, ${newName}`}>{newName}</Spoken>;
  return isDeleted ? <s>{name}</s> : name;
}

import { i18n } from '#/i18n';

type Time = {
  time?: string | undefined;
  /** The time that a disruption makes of it. */
  newTime?: string | undefined;
  isDeleted?: boolean | undefined;
  /** How the backend says the planned time. */
  spokenTime?: string | undefined;
};

/** How screen readers say the time of a stop: "Départ : 08:12, Ancien horaire 8 heures 4". */
export function speakTime({ time, newTime, isDeleted, spokenTime }: Time, side?: 'departure' | 'arrival'): string {
  if (spokenTime && !newTime && !isDeleted) return spokenTime;
  const planned = spokenTime ?? time;
  return [
    isDeleted && i18n('accessibility_meaIcon_train_delete'),
    [side && i18n(side), newTime || planned].filter(Boolean).join(' '),
    newTime && `${i18n('timeline_previousScheduleTime_srLabel')} ${planned}`,
  ]
    .filter(Boolean)
    .join(', ');
}

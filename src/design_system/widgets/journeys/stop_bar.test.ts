import { expect, test } from 'vitest';
import { DetailShortItineraryStop } from '#/sdk_model/traffic/vehicle_details';
import { barOf } from './stop_bar';

/** Above the dot, the dot, below it, and the turn after it: "=" is ridden, "-" is the rest of the run. */
function draw(informationSegmentType: string, isBetween: boolean): string {
  const { segment } = new DetailShortItineraryStop({
    durationLabel: '',
    informationDisruptionLabel: { icon: '', message: '' } as never,
    informationSegmentType,
    locationLabel: '',
    platformLabel: '',
    semanticDurationLabel: '',
    semanticStopTypeLabel: '',
    timeLabel: '',
  });
  const { tone, above, below, hasDot = true, isBranch, turn } = barOf(segment, isBetween);
  const band = (kind: string | undefined) => (kind ? (kind === 'line' ? '=' : '-') : ' ');
  const dot = hasDot ? (tone === 'line' ? 'O' : 'o') : band(tone);
  return `${isBranch ? '>' : ''}${band(above)}${dot}${band(below)}${turn ? `${turn.to}${turn.isRidden ? '=' : '-'}` : ''}`;
}

test.each([
  ['START', false, ' o-'],
  ['STOP_BACK_TO_NORMAL', true, '-o-'],
  ['END', false, '-o '],
  ['START_ACTIVE_SEGMENT', false, ' O='],
  ['START_ACTIVE_SEGMENT', true, '-O='],
  ['STOP_ACTIVE_DISRUPTION_ADDED', true, '=O='],
  ['END_ACTIVE_BACK_TO_NORMAL', true, '=O-'],
  ['END_ACTIVE_DISRUPTION_EXTENDED', false, '=O '],
  ['STOP_DISRUPTION_DELETED', true, '-o-'],
  ['STOP_ACTIVE_DISRUPTION_DELETED', true, '==='],
  ['START_DISRUPTION_LIMITED', false, '-o-'],
  ['END_ACTIVE_DISRUPTION_LIMITED', false, '=O-'],
  ['START_ACTIVE_DISRUPTION_DIVERTED', false, '> O=back='],
  ['END_DISRUPTION_DIVERTED', true, '>-o '],
  ['STOP_ACTIVE_BEFORE_END_ACTIVE_DISRUPTION_DIVERTED', true, '=O=away='],
  ['END_ACTIVE_BEFORE_END_DISRUPTION_DIVERTED', true, '=O-away-'],
  ['STOP_ACTIVE_DISRUPTION_REDIRECTION', true, '=O='],
  ['SOMETHING_NEW', true, '-o '],
])('a stop of the type %s, between others: %s, has the bar "%s"', (type, isBetween, bar) => {
  expect(draw(type, isBetween)).toBe(bar);
});

import { useState } from 'react';
import { Page } from '#/design_system/widgets/navigation/page';
import { SampleApp } from '#/design_system/widgets/navigation/sample_app';
import { DatePicker } from './date_picker';
import type { TravelDates } from './travel_hours';

function RoundTripScreen() {
  const [dates, setDates] = useState<TravelDates>(() => {
    const now = Temporal.Now.zonedDateTimeISO().with({ minute: 0 });
    return { outward: now.add({ days: 3 }), inward: now.add({ days: 9 }) };
  });
  return (
    <Page title="Dates et horaires" isFilled>
      <DatePicker dates={dates} onChange={setDates} isInwardDismissible />
    </Page>
  );
}
function ReturnScreen() {
  const [dates, setDates] = useState<TravelDates>(() => ({
    outward: Temporal.Now.zonedDateTimeISO().add({ days: 40 }),
  }));
  return (
    <Page title="Dates et horaires" isFilled>
      <DatePicker dates={dates} onChange={setDates} legs="inward" />
    </Page>
  );
}

const roundTrip = [RoundTripScreen];
const onlyReturn = [ReturnScreen];
export const RoundTrip = () => <SampleApp screens={roundTrip} />;
export const OnlyTheReturn = () => <SampleApp screens={onlyReturn} />;

import { DateSearch, PaxSearchButton, TimeSearchButton } from './search_criteria';

const press = () => {};
const inDays = (days: number) => Temporal.Now.zonedDateTimeISO().add({ days }).with({ hour: 8, minute: 30 });

export const RoundTrip = () => (
  <DateSearch outward={inDays(1)} inward={inDays(4)} onOutward={press} onInward={press} onRemoveInward={press} />
);
export const NoReturnYet = () => <DateSearch outward={inDays(1)} onOutward={press} onInward={press} />;
export const OneWay = () => <DateSearch outward={inDays(1)} onOutward={press} />;
export const OutwardIsFixed = () => <DateSearch outward={inDays(1)} inward={inDays(4)} onInward={press} />;
export const Time = () => (
  <>
    <TimeSearchButton time={inDays(0).subtract({ days: 1 })} onPress={press} />
    <TimeSearchButton time={inDays(1)} isArrival onPress={press} />
  </>
);
export const Passengers = () => <PaxSearchButton count={2} onPress={press} />;

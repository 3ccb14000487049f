import { TicketCard } from './ticket_card';

const ticket = { title: 'Ticket 1 heure', cityName: 'Rennes', onSeeTerms() {}, onValidate() {} };
const now = () => Temporal.Now.zonedDateTimeISO();

export const Available = () => <TicketCard {...ticket} count={5} />;
export const Single = () => <TicketCard {...ticket} count={1} />;
export const InUse = () => (
  <TicketCard
    {...ticket}
    count={2}
    validity={{ start: now().subtract({ days: 3 }), end: now().add({ days: 27 }) }}
    validation={{
      start: now().subtract({ minutes: 40 }),
      end: now().add({ minutes: 20 }),
      connections: 1,
      validations: 0,
      onEnd() {},
      onShow() {},
    }}
    messages={[]}
  />
);

import { Spoken } from '#/design_system/widgets/components/spoken';
import { Icon } from '#/design_system/widgets/icons/icon';
import css from './ticket_od.module.css';

type Props = { origin: string; destination: string; isRoundTrip?: boolean };

/** From where to where a ticket is valid. */
export const TicketOD = ({ origin, destination, isRoundTrip = false }: Props) => (
  <p>
    <Spoken as={`${origin}; ${destination}.`}>
      <span className={css.route}>
        {origin}
        <span>
          <Icon name={isRoundTrip ? 'NavigationAndAction/roundtrip' : 'NavigationAndAction/oneway'} size={16} />
          {destination}
        </span>
      </span>
    </Spoken>
  </p>
);

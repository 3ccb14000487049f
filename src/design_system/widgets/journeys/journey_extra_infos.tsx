import { Spoken } from '#/design_system/widgets/components/spoken';
import { findIcon } from '#/design_system/widgets/icons/catalogue';
import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import type { ShortItineraryIcon } from '#/sdk_model/itinerary_results/short_itinerary_icon';
import type { OnBoardService } from '#/sdk_model/trips/services';
import type { Transporter } from '#/sdk_model/trips/ticket_consultation';
import { TransportIcon } from './transport_icon';
import { TransporterLogo } from './transporter_logo';
import css from './journey_extra_infos.module.css';

type Props = {
  duration?: string | undefined;
  /** One for each train. */
  transporters: readonly Transporter[];
  /** Of the trains; tell a direct journey in place of its transporter's logo. */
  icons: readonly ShortItineraryIcon[];
  services?: readonly OnBoardService[] | undefined;
};

/** How long a journey takes, how often one changes, and for a direct one who runs it and what it offers. */
export function JourneyExtraInfos({ duration, transporters, icons, services = [] }: Props) {
  const [transporter] = transporters;
  const changes = transporters.length - 1;
  const isDirect = changes === 0;
  return (
    <div className={css.infos}>
      {duration && (
        <span className={css.duration}>
          <Icon name="NavigationAndAction/clock" size={16} label={i18n('duration')} />
          {duration}
        </span>
      )}
      {transporter && !(isDirect && icons.length) && (
        <span>
          <Spoken as={i18n('connection_placeholder_a11y', changes)}>{i18n('connection_placeholder', changes)}</Spoken>
        </span>
      )}
      {isDirect && (
        <>
          {icons.length ? (
            <span className={css.icons}>
              {icons.map((icon, index) => (
                <TransportIcon key={index} icon={icon} />
              ))}
            </span>
          ) : (
            <TransporterLogo transporter={transporter!} />
          )}
          <Services services={services} />
        </>
      )}
    </div>
  );
}

const Services = ({ services }: { services: readonly OnBoardService[] }) => (
  <span className={css.icons}>
    {services
      .filter(
        (service, index) => findIcon(service.icon) && services.findIndex((other) => other.equals(service)) === index,
      )
      .map(({ icon, label }, index) => (
        <Icon key={index} name={findIcon(icon)} size={16} label={label} />
      ))}
  </span>
);

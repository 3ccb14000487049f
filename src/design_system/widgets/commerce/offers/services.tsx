import { Spoken } from '#/design_system/widgets/components/spoken';
import { findIcon } from '#/design_system/widgets/icons/catalogue';
import { Icon } from '#/design_system/widgets/icons/icon';
import type { Service } from '#/sdk_model/offers/segment_and_offer_services';
import css from './services.module.css';

export const serviceIcon = ({ iconId }: Service) => findIcon(iconId) ?? 'Mobility/station';

/** What a fare includes, or what can be had with it for a price. */
export const Services = ({ services }: { services: readonly Service[] }) => (
  <ul className={css.services}>
    {services.map(
      (service, index) =>
        service.label && (
          <li key={index}>
            <Icon name={serviceIcon(service)} />
            <span className={css.label}>
              <Spoken as={service.semanticLabel ?? service.label}>{service.label}</Spoken>
            </span>
            {service.price && <b aria-hidden={!!service.semanticLabel}>{service.price}</b>}
          </li>
        ),
    )}
  </ul>
);

import { findIcon } from '#/design_system/widgets/icons/catalogue';
import { Icon } from '#/design_system/widgets/icons/icon';
import { supplierLogo } from '#/design_system/widgets/icons/pictures';
import { Card } from '#/design_system/widgets/shapes/card';
import { i18n } from '#/i18n';
import type { GlobalTimelineTrainStep } from '#/sdk_model/itinerary_results/global_timeline';
import type { Transporter } from '#/sdk_model/trips/ticket_consultation';
import { SeatAssignments } from './seat_assignments';
import { ServiceInfo } from './service_info';
import { TransportIcon } from './transport_icon';
import css from './segment_full_details.module.css';

/** Everything about one train of a trip: who runs it, the class, the seats and the services on board. */
export function SegmentFullDetails({ segment }: { segment: GlobalTimelineTrainStep }) {
  const { transporter, segmentIcons, comfortClass, seatAssignments, onBoardServices } = segment;
  const { modeIcon, semanticDescription, logo, description, referenceLabel }: Partial<Transporter> = transporter ?? {};
  const mode = findIcon(modeIcon);
  return (
    <Card>
      <div className={css.block}>
        {(mode || logo) && (
          <div className={css.head}>
            <span>{mode && <Icon name={mode} size={32} label={semanticDescription} />}</span>
            {logo && <Icon name={supplierLogo(logo.toLowerCase())} size={40} />}
          </div>
        )}
        {segmentIcons.length > 0 && (
          <div className={css.icons}>
            {segmentIcons.map((icon, index) => (
              <TransportIcon key={index} icon={icon} />
            ))}
          </div>
        )}
        {(description || referenceLabel) && (
          <p>
            <span aria-hidden={!!mode && !!semanticDescription}>{description}</span> <b>{referenceLabel}</b>
          </p>
        )}
        {comfortClass && <p className={css.class}>{comfortClass.label}</p>}
      </div>
      <SeatAssignments assignments={seatAssignments} />
      {onBoardServices.length > 0 && (
        <ul className={css.services} aria-label={i18n('timeline_onboardServices_srLabel')}>
          {onBoardServices.map((service, index) => (
            <li key={index}>
              <ServiceInfo {...service} />
            </li>
          ))}
        </ul>
      )}
    </Card>
  );
}

import { AddToWalletButton } from '#/design_system/widgets/commerce/payment/add_to_wallet_button';
import { IdentitySummary } from '#/design_system/widgets/commerce/travelers/identity_summary';
import { Button } from '#/design_system/widgets/forms/button';
import { findIcon } from '#/design_system/widgets/icons/catalogue';
import { Icon, type IconName } from '#/design_system/widgets/icons/icon';
import { Card } from '#/design_system/widgets/shapes/card';
import { useHold } from '#/design_system/widgets/shapes/hold';
import { InfoMessage } from '#/design_system/widgets/shapes/info_message';
import { i18n } from '#/i18n';
import type {
  LoriqDetailConsultation,
  TripTicketConsultation,
  TripTicketConsultationInformation,
} from '#/sdk_model/trips/ticket_consultation';
import { BarcodeTicket } from './barcode_ticket';
import { TicketOD } from './ticket_od';
import css from './ticket.module.css';

type Props = {
  ticket: TripTicketConsultation;
  title?: string;
  onCheckIn: () => void;
  onDownloadPdf: () => void;
  /** For phones that have a wallet. */
  onAddToWallet?: () => void;
  onCopyReference: () => void;
};

/** An e-ticket, to be shown to inspectors. */
export function Ticket({ ticket, title, onCheckIn, onDownloadPdf, onCopyReference, onAddToWallet }: Props) {
  const { barcode, origin, destination, zone, travelerIdentity, placementLabel, spaceComfort, services } = ticket;
  const { information, loriqDetails, pdf, reference, walletPassId } = ticket;
  const { checkinNeeded = false, unavailableTicket = false } = information ?? {};
  return (
    <Card>
      <div className={css.ticket}>
        {title && <Info lines={[title]} />}
        {origin && destination && <TicketOD origin={origin} destination={destination} />}
        {zone && <Info lines={[zone]} />}
        <div className={css.traveler}>
          <IdentitySummary
            fullName={travelerIdentity.fullName}
            initials={travelerIdentity.initials}
            type={travelerIdentity.icon === 'PET' ? 'pet' : undefined}
            subtitle={loriqDetails?.travelerBirthdateLabel}
          />
        </div>
        {placementLabel && !barcode && !checkinNeeded && !unavailableTicket && (
          <p className={css.placement}>
            <Icon name="NavigationAndAction/info" />
            {placementLabel}
          </p>
        )}
        {barcode && <BarcodeTicket barcode={barcode} />}
        {information && <Notice information={information} />}
        {!barcode && unavailableTicket && <InfoMessage type="alert">{information!.message}</InfoMessage>}
        {loriqDetails ? (
          <Info lines={linesOf(loriqDetails)} />
        ) : (
          barcode && placementLabel && <Info lines={[placementLabel, spaceComfort]} />
        )}
        {checkinNeeded && <Button action={onCheckIn}>{i18n('checkIn_cta')}</Button>}
        {services.length > 0 && (
          <ul className={css.services}>
            {services.map(({ iconId, label }, index) => (
              <li key={index}>
                <Icon name={findIcon(iconId) ?? 'Mobility/station'} size={16} />
                {label}
              </li>
            ))}
          </ul>
        )}
        {walletPassId && onAddToWallet && <AddToWalletButton onPress={onAddToWallet} />}
        {pdf && (
          <Button kind="secondary" action={onDownloadPdf}>
            {i18n('downloadPdf')}
          </Button>
        )}
        <Info lines={[i18n('ticket_reference', reference), loriqDetails?.referenceLoriq]} onCopy={onCopyReference} />
      </div>
    </Card>
  );
}

const linesOf = (details: LoriqDetailConsultation) => [
  details.placementLabel,
  details.dateOfUseLabel,
  details.dateOfPurchaseLabel,
  [details.distanceLabel, i18n('price'), details.priceLabel].join(' - '),
  details.directionLabel,
  details.passengersLabel,
];

/** A text with more lines under it. */
function Info({ lines: [text, ...more], onCopy }: { lines: readonly (string | undefined)[]; onCopy?: () => void }) {
  const hold = useHold(onCopy);
  return (
    <div className={css.info}>
      {onCopy ? (
        <button type="button" onClick={onCopy} {...hold}>
          {text}
        </button>
      ) : (
        <span>{text}</span>
      )}
      {more.map((line, index) => line && <span key={index}>{line}</span>)}
    </div>
  );
}

const notices: readonly [code: string, icon: IconName][] = [
  ['print-at-station', 'Payment/print_station'],
  ['express_delivery', 'Payment/express_delivery'],
  ['collect_at_station', 'Payment/collect_at_station'],
  ['error', 'Payment/flashcode-error'],
  ['option', 'Payment/option_default'],
];

/** How one gets the ticket where it isn't shown here. */
function Notice({ information }: { information: TripTicketConsultationInformation }) {
  const { icon, message, unavailableTicket, address } = information;
  const name = notices.find(([code]) => icon.toLowerCase().includes(code))?.[1];
  return (
    <div className={css.notice}>
      {icon.includes('eurostar') && <Icon name="Supplier/eurostar" size={48} />}
      {name && <Icon name={name} size={72} />}
      {!unavailableTicket && <p>{message}</p>}
      {address && <Info lines={[address.title, ...address.address]} />}
    </div>
  );
}

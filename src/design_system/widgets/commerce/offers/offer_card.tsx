import { useRef } from 'react';
import { Expandable } from '#/design_system/widgets/components/expandable';
import { Button } from '#/design_system/widgets/forms/button';
import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { Icon } from '#/design_system/widgets/icons/icon';
import { Card } from '#/design_system/widgets/shapes/card';
import { HeaderCard, headerCardClassOf } from '#/design_system/widgets/shapes/header_card';
import { InfoMessage } from '#/design_system/widgets/shapes/info_message';
import { Tag } from '#/design_system/widgets/shapes/tag';
import { toAccessibilityAmount } from '#/design_system/widgets/utils/texts';
import { i18n } from '#/i18n';
import type { Offer, OfferMessage } from '#/sdk_model/offers/offer';
import { Price } from '../price';
import { TravelerSummary, travelerOfFare } from '../travelers/traveler_summary';
import { ExchangeRecap } from './exchange_recap';
import { serviceIcon, Services } from './services';
import css from './offer_card.module.css';

type Props = {
  offer: Offer;
  /** Whether it is chosen for the way back. */
  isInward?: boolean;
  isOpen: boolean;
  onToggle: (isOpen: boolean) => void;
  onChoose: () => void;
  onSeeConditions: () => void;
};

/** One fare of a journey. A tap opens what it includes and costs for each traveller, and the button that chooses it. */
export function OfferCard({ offer, isInward = false, isOpen, onToggle, onChoose, onSeeConditions }: Props) {
  const { infoPriceLabel, header, title, subtitle, priceLabel, withoutAdvantageOptionalPriceLabel, messages } = offer;
  const card = useRef<HTMLElement>(null);
  const included = offer.offerServices.filter(({ price }) => price === undefined);

  function toggle() {
    onToggle(!isOpen);
    // Once it is unfolded, and the one opened before is folded.
    if (!isOpen) setTimeout(() => card.current?.scrollIntoView(), 300);
  }

  return (
    <article ref={card} className={css.offer} aria-label={title}>
      {infoPriceLabel && (
        <div className={css.discount}>
          <Tag topic="discount" size="small" text={infoPriceLabel} />
        </div>
      )}
      <Card
        header={
          header && (
            <HeaderCard
              of={headerCardClassOf(header.type)}
              title={header.title}
              subtitle={header.subtitle?.trim()}
              trailing={
                included.length > 0 && (
                  <span className={css.included}>
                    {included.map((service, index) => (
                      <Icon key={index} name={serviceIcon(service)} />
                    ))}
                  </span>
                )
              }
            />
          )
        }
      >
        <div className={css.fare}>
          <div>
            <h3>{title}</h3>
            {subtitle && <p>{subtitle}</p>}
          </div>
          <Price price={priceLabel} formerPrice={withoutAdvantageOptionalPriceLabel} size="extraLarge" />
        </div>
        {!isOpen && <Messages messages={messages} />}
        <Expandable open={isOpen}>
          <div className={css.details}>
            <LinkButton action={onSeeConditions}>{i18n('see_conditions')}</LinkButton>
            <Messages messages={messages} />
            <Details offer={offer} />
            <Choose offer={offer} isInward={isInward} action={onChoose} />
          </div>
        </Expandable>
        <div className={css.toggle}>
          <LinkButton arrow="down" expanded={isOpen} action={toggle}>
            {i18n(isOpen ? 'close_details' : 'open_details')}
          </LinkButton>
        </div>
      </Card>
    </article>
  );
}

function Details({ offer }: { offer: Offer }) {
  const { exchangeInformation, subscribedServices, services, offerServices, travelersFares } = offer;
  if (exchangeInformation)
    return <ExchangeRecap exchange={exchangeInformation} {...{ subscribedServices, services }} />;
  return (
    <>
      {offerServices.length > 0 && (
        <Card on="surface">
          {services?.title && <h4 className={css.servicesTitle}>{services.title}</h4>}
          <Services services={offerServices} />
        </Card>
      )}
      <ul className={css.travelers}>
        {travelersFares.map((fare, index) => (
          <li key={fare.id}>
            <TravelerSummary
              {...travelerOfFare(fare)}
              index={index}
              trailing={fare.priceLabel && <Price price={fare.priceLabel} size="extraSmall" />}
            />
          </li>
        ))}
      </ul>
    </>
  );
}

function Choose({ offer, isInward, action }: { offer: Offer; isInward: boolean; action: () => void }) {
  const { inwardButtonLabel, defaultButtonLabel, priceLabel } = offer;
  const label = (isInward && inwardButtonLabel) || defaultButtonLabel;
  return (
    <Button action={action} spoken={`${label} ${toAccessibilityAmount(priceLabel)}`}>
      {label} {priceLabel}
    </Button>
  );
}

const messageTypes: Record<string, 'positive' | 'warning'> = { positive: 'positive', warning: 'warning' };

const Messages = ({ messages }: { messages: readonly OfferMessage[] }) =>
  messages.map(({ iconId, message }, index) => (
    <InfoMessage key={index} type={messageTypes[iconId.iconName] ?? 'info_action'}>
      {message}
    </InfoMessage>
  ));

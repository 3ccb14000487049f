import type { ReactNode } from 'react';
import { Spoken } from '#/design_system/widgets/components/spoken';
import { Icon } from '#/design_system/widgets/icons/icon';
import { cardLogo } from '#/design_system/widgets/icons/payment_logos';
import { InfoMessage } from '#/design_system/widgets/shapes/info_message';
import { infoMessageTypeOf } from '#/design_system/widgets/shapes/message_type';
import { i18n } from '#/i18n';
import type { PaymentCard } from '#/sdk_model/account/payment_card';
import { cardTypeOf } from '#/sdk_model/payment/card_brands_and_card_types';
import type { PaymentCardExpirationDescription } from '#/sdk_model/payment/eligible_account_payment_cards';
import css from './credit_card.module.css';

type Props = {
  card: PaymentCard;
  /** Tells until when the card is valid, and whether it still pays. */
  expiration?: PaymentCardExpirationDescription | undefined;
  /** Makes the card one of several to choose from. Those with the same `group` belong together. */
  choice?: { group: string; isSelected: boolean; onSelect: () => void } | undefined;
  /** What the card lies on. */
  on?: 'background' | 'surface';
  /** What else is asked of the card, such as its security code. */
  children?: ReactNode;
};

/** A saved bank card. */
export function CreditCard({ card, expiration, choice, on = 'background', children }: Props) {
  const { type = '', label, maskedNumber, expirationDate } = card;
  const brand = cardTypeOf(type);
  const isDisabled = expiration?.isCardDisabled ?? false;
  const message = expiration?.expirationMeaMini;
  return (
    <div className={css.card} data-on={on} data-selected={!isDisabled && (choice?.isSelected ?? true)}>
      <label className={css.head}>
        {choice && (
          <input
            type="radio"
            name={choice.group}
            checked={choice.isSelected}
            disabled={isDisabled}
            onChange={choice.onSelect}
          />
        )}
        <span className={css.name} data-disabled={isDisabled}>
          {brand && <Icon name={cardLogo(brand)} size={40} label={i18n('accessibility_paymentCardLogo', brand)} />}
          {label}
        </span>
        {maskedNumber && (
          <span className={css.number} data-disabled={isDisabled}>
            <Spoken as={i18n('accessibility_paymentCardNumberEndingWith', maskedNumber.replaceAll('#', '').trim())}>
              {inGroups(maskedNumber.replaceAll('#', '•'))}
            </Spoken>
          </span>
        )}
        {message ? (
          <InfoMessage type={infoMessageTypeOf(message.severity)}>{message.description}</InfoMessage>
        ) : (
          expirationDate && <span className={css.expiration}>{expirationDate}</span>
        )}
      </label>
      {children && <div className={css.more}>{children}</div>}
    </div>
  );
}

const inGroups = (number: string) => (number.includes(' ') ? number : number.replace(/.{4}(?=.)/g, '$& '));

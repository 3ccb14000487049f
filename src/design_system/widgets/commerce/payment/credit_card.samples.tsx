import { useState } from 'react';
import { card, expired, expiring, otherCard, valid } from '../sample_sales';
import { CreditCard } from './credit_card';
import { PaymentCardCVVField } from './payment_card_fields';

const SecurityCode = ({ isShort = true }) => {
  const [code, setCode] = useState('');
  return <PaymentCardCVVField cardType={isShort ? 'VISA' : 'AMEX'} value={code} onChange={setCode} />;
};

export const Alone = () => (
  <CreditCard card={card} expiration={valid}>
    <SecurityCode />
  </CreditCard>
);
export const Choice = () => {
  const [selected, select] = useState('card');
  const choiceOf = (id: string) => ({ group: 'cards', isSelected: id === selected, onSelect: () => select(id) });
  return (
    <div style={{ display: 'grid', gap: 16 }}>
      <CreditCard card={card} expiration={expiring} choice={choiceOf('card')}>
        {selected === 'card' && <SecurityCode />}
      </CreditCard>
      <CreditCard card={otherCard} expiration={valid} choice={choiceOf('other')}>
        {selected === 'other' && <SecurityCode isShort={false} />}
      </CreditCard>
      <CreditCard card={card} expiration={expired} choice={choiceOf('expired')} />
    </div>
  );
};

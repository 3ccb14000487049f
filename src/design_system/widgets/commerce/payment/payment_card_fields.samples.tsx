import { useState } from 'react';
import { Button } from '#/design_system/widgets/forms/button';
import { InputForm } from '#/design_system/widgets/forms/inputs/input_form';
import { PaymentCardCVVField, PaymentCardDateExpirationField } from './payment_card_fields';

export const Fields = () => {
  const [date, setDate] = useState('');
  const [code, setCode] = useState('12');
  return (
    <InputForm onSubmit={() => {}}>
      <PaymentCardDateExpirationField value={date} onChange={setDate} />
      <PaymentCardCVVField cardType="AMEX" value={code} onChange={setCode} />
      <Button type="submit">Payer</Button>
    </InputForm>
  );
};

import { useState } from 'react';
import { Input, type InputDescriptor } from './input';
import * as descriptors from './input_descriptors';

type Props = InputDescriptor & { text?: string; error?: string; disabled?: boolean; onInfo?: () => void };

function Field({ text = '', ...field }: Props) {
  const [value, setValue] = useState(text);
  return <Input {...field} value={value} onChange={setValue} />;
}

export const Empty = () => <Field {...descriptors.inputLastNameDescriptor({ mandatory: true })} />;
export const Filled = () => <Field {...descriptors.inputLastNameDescriptor()} text="Durand" />;
export const Wrong = () => (
  <Field {...descriptors.inputEmailDescriptor()} text="camille@" error="Veuillez saisir une adresse e-mail valide." />
);
export const Disabled = () => <Field {...descriptors.inputFirstNameDescriptor()} text="Camille" disabled />;
export const Password = () => <Field {...descriptors.inputPasswordDescriptor()} text="Un-secret8" />;
export const Day = () => <Field {...descriptors.inputTrainDepartureDateDescriptor({})} />;
export const BirthDate = () => <Field {...descriptors.inputBirthDateDescriptor()} text="14/10/1980" />;
export const CardNumber = () => <Field {...descriptors.inputCreditCardNumberDescriptor()} />;
export const ExpirationDate = () => <Field {...descriptors.inputExpirationDateDescriptor()} />;
export const WithPrefixAndExplanation = () => (
  <Field {...descriptors.inputDiscountCardNumberDescriptor({ prefix: '29' })} text="0901123" onInfo={() => {}} />
);
export const LongLabel = () => <Field {...descriptors.inputPnrDescriptor()} />;

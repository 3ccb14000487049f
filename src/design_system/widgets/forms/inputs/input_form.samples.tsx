import { useState } from 'react';
import { Button } from '#/design_system/widgets/forms/button';
import { Input } from './input';
import { inputEmailDescriptor, inputLastNameDescriptor } from './input_descriptors';
import { InputForm } from './input_form';

export function Contact() {
  const [name, setName] = useState('');
  const [email, setEmail] = useState('');
  return (
    <InputForm onSubmit={() => new Promise((resolve) => setTimeout(resolve, 1000))}>
      <Input {...inputLastNameDescriptor({ mandatory: true })} value={name} onChange={setName} />
      <Input {...inputEmailDescriptor({ mandatory: true })} value={email} onChange={setEmail} />
      <Button type="submit">Valider</Button>
    </InputForm>
  );
}

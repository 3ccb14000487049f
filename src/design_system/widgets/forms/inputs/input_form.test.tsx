import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { Button } from '#/design_system/widgets/forms/button';
import { RadioGroup } from '#/design_system/widgets/forms/choices/radio_group';
import { DropDown } from './drop_down';
import { Input } from './input';
import { inputEmailDescriptor, inputLastNameDescriptor } from './input_descriptors';
import { InputForm } from './input_form';

const list = (...labels: string[]) => labels.map((label) => ({ value: label, label }));
const civilities = list('Madame', 'Monsieur');
const countries = list('France', 'Belgique');

function Contact({ onSubmit, error }: { onSubmit: (values: object) => void | Promise<void>; error?: string }) {
  const [civility, setCivility] = useState<string>();
  const [name, setName] = useState('');
  const [email, setEmail] = useState('camille@railvo.example');
  const [country, setCountry] = useState<string>();
  return (
    <InputForm onSubmit={() => onSubmit({ civility, name, email, country })}>
      <RadioGroup label="Civilité" options={civilities} selected={civility} onSelect={setCivility} mandatory />
      <Input {...inputLastNameDescriptor({ mandatory: true })} value={name} onChange={setName} />
      <Input {...inputEmailDescriptor({ label: 'E-mail' })} value={email} onChange={setEmail} error={error} />
      <DropDown label="Pays" options={countries} selected={country} onSelect={setCountry} mandatory />
      <Button type="submit">Valider</Button>
    </InputForm>
  );
}

test('wrong fields are named when the form is submitted, and the first one gets the focus', async () => {
  const submitted = vi.fn();
  const screen = await render(<Contact onSubmit={submitted} />);
  const submit = screen.getByRole('button', { name: 'Valider' });
  const name = screen.getByRole('textbox', { name: 'Nom' });
  const country = screen.getByRole('combobox', { name: 'Pays' });
  const missing = 'Veuillez saisir cette information';

  await submit.click();
  await expect.element(screen.getByRole('radio', { name: 'Madame' })).toHaveFocus();
  await expect.element(screen.getByRole('radiogroup')).toHaveAccessibleDescription(missing);
  await expect.element(country).toHaveAccessibleDescription(missing);

  await screen.getByText('Madame').click();
  await name.fill('  Durand ');
  await expect.element(name).toHaveAccessibleDescription('Veuillez saisir votre nom');
  await submit.click();
  await expect.element(name).toHaveAccessibleDescription('');
  await expect.element(country).toHaveFocus();
  expect(submitted).not.toHaveBeenCalled();

  await country.selectOptions('Belgique');
  await submit.click();
  expect(submitted).toHaveBeenCalledExactlyOnceWith({
    civility: 'Madame',
    name: 'Durand',
    email: 'camille@railvo.example',
    country: 'Belgique',
  });
});

test('what the backend refuses is shown until the form is submitted again, which takes its time', async () => {
  const answer = Promise.withResolvers<void>();
  const screen = await render(<Contact onSubmit={() => answer.promise} />);
  const email = screen.getByRole('textbox', { name: 'E-mail' });
  await screen.rerender(<Contact onSubmit={() => answer.promise} error="Refusé" />);
  await expect.element(email).toHaveAccessibleDescription('Refusé');

  await screen.getByText('Madame').click();
  await screen.getByRole('textbox', { name: 'Nom' }).fill('Durand');
  await screen.getByRole('combobox', { name: 'Pays' }).selectOptions('Belgique');
  const submit = screen.getByRole('button', { name: 'Valider' });
  await submit.click();
  await expect.element(email).toHaveAccessibleDescription('');
  await expect.element(submit).toHaveAttribute('aria-busy', 'true');
  answer.resolve();
  await expect.element(submit).toHaveAttribute('aria-busy', 'false');
});

import { useState } from 'react';
import { passwordCriteria } from './form_input_validation';
import { Input } from './input';
import { inputPasswordDescriptor } from './input_descriptors';
import { InputRule } from './input_rule';

export function UnderAPassword() {
  const [password, setPassword] = useState('');
  const rules = [
    ['8 caractères', passwordCriteria.minLength],
    ['Une majuscule', passwordCriteria.hasUppercase],
    ['Un chiffre', passwordCriteria.hasNumber],
  ] as const;
  return (
    <>
      <Input {...inputPasswordDescriptor()} value={password} onChange={setPassword} />
      {rules.map(([text, isMet]) => (
        <InputRule key={text} text={text} icon="NavigationAndAction/check" isValid={isMet(password)} />
      ))}
    </>
  );
}
export const Broken = () => <InputRule text="Un chiffre" icon="NavigationAndAction/check" isValid={false} isWrong />;

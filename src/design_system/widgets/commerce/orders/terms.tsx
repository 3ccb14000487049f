import { useId, useState } from 'react';
import { Checkbox } from '#/design_system/widgets/forms/choices/checkbox';
import { ErrorMessage } from '#/design_system/widgets/forms/inputs/error_message';
import { useField } from '#/design_system/widgets/forms/inputs/input_form';
import { LinkButton } from '#/design_system/widgets/forms/link_button';
import type { LegalInfo } from '#/sdk_model/cart_options/legal_information';
import css from './terms.module.css';

type Props = { info: LegalInfo; onLinkPress: (address: string) => void };

/** Has the buyer accept the conditions of sale before the form around it is submitted. */
export function Terms({ info: { title, error, links }, onLinkPress }: Props) {
  const id = useId();
  const [isAccepted, setAccepted] = useState(false);
  const [found] = useField({ validate: () => (isAccepted ? undefined : error) });
  const problem = isAccepted ? undefined : found;
  const { generalConditions, editorial, privacyPolicy, prrInfo } = links;
  return (
    <div className={css.terms} role="group" aria-invalid={problem !== undefined} aria-describedby={id}>
      <Checkbox checked={isAccepted} onChange={setAccepted} spoken={[title, problem].filter(Boolean).join(' ')}>
        {title} :
      </Checkbox>
      <ErrorMessage id={id} text={problem} />
      {[generalConditions, editorial, privacyPolicy].map((link, index) => (
        <LinkButton key={index} external spoken={link.semanticsTitle} action={() => onLinkPress(link.url)}>
          {link.title}
        </LinkButton>
      ))}
      {prrInfo && (
        <LinkButton spoken={prrInfo.semanticsTitle} action={() => onLinkPress(prrInfo.url)}>
          {prrInfo.title}
        </LinkButton>
      )}
    </div>
  );
}

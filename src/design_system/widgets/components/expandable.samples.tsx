import { useState } from 'react';
import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { Expandable } from './expandable';

export function Unfolds() {
  const [open, setOpen] = useState(false);
  return (
    <>
      <LinkButton arrow="down" expanded={open} action={() => setOpen(!open)}>
        Détail du prix
      </LinkButton>
      <Expandable open={open} scrollIntoView>
        <p>Billet : 45,00 €</p>
        <p>Assurance : 4,50 €</p>
      </Expandable>
    </>
  );
}

export const Open = () => <Expandable open>Toujours en vue</Expandable>;

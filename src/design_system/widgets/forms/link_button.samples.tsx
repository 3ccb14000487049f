import { useState } from 'react';
import { LinkButton } from './link_button';

const go = () => {};

export const ButtonText = () => <LinkButton action={go}>Voir les conditions</LinkButton>;
export const WithArrow = () => (
  <LinkButton arrow="right" action={go}>
    Tous les trains
  </LinkButton>
);
export const ExternalLinkButton = () => <LinkButton href="https://railvo.example/cgv">Conditions de vente</LinkButton>;
export function ExpandableLinkButton() {
  const [open, setOpen] = useState(false);
  return (
    <>
      <LinkButton arrow="down" expanded={open} action={() => setOpen(!open)}>
        {open ? 'Masquer le détail' : 'Voir le détail'}
      </LinkButton>
      {open && <p>2 adultes, 1 enfant</p>}
    </>
  );
}
export const TertiaryButton = () => (
  <LinkButton icon="NavigationAndAction/add_circle" action={go}>
    Ajouter un voyageur
  </LinkButton>
);
export const Link = () => (
  <p>
    Vos données sont protégées par notre{' '}
    <LinkButton inline href="https://railvo.example/donnees">
      politique de confidentialité
    </LinkButton>
    , que vous pouvez{' '}
    <LinkButton inline action={go}>
      relire
    </LinkButton>{' '}
    à tout moment.
  </p>
);
export const OnTheInverse = () => (
  <div data-scheme="inverse" style={{ padding: 16 }}>
    <LinkButton action={go}>Oui, ajouter</LinkButton>
  </div>
);
export const Disabled = () => <LinkButton>Modifier</LinkButton>;

import type { ReactNode } from 'react';
import { Button } from './button';

const wait = () => new Promise<void>((resolve) => setTimeout(resolve, 2000));
const On = ({ ground, children }: { ground: string; children: ReactNode }) => (
  <div style={{ display: 'flex', flexWrap: 'wrap', gap: 16, padding: 16, background: `var(--${ground})` }}>
    {children}
  </div>
);

export const Primary = () => <Button action={wait}>Rechercher</Button>;
export const Secondary = () => (
  <Button kind="secondary" action={wait}>
    Annuler
  </Button>
);
export const WithIcon = () => (
  <Button icon="NavigationAndAction/search" action={wait}>
    Rechercher
  </Button>
);
export const Busy = () => (
  <Button loading action={wait}>
    Payer
  </Button>
);
export const Disabled = () => <Button>Payer</Button>;
export const DisabledSecondary = () => <Button kind="secondary">Annuler</Button>;
export const OnAccent = () => (
  <On ground="accent-purple">
    <Button on="accent" action={wait}>
      Ajouter
    </Button>
    <Button on="accent" kind="secondary" action={wait}>
      Plus tard
    </Button>
  </On>
);
export const OnHeader = () => (
  <On ground="home-header">
    <Button on="header" action={wait}>
      Se connecter
    </Button>
    <Button on="header" kind="secondary" action={wait}>
      Créer un compte
    </Button>
  </On>
);

import { ConnectCard } from './connect_card';

const action = () => {};

export const SignIn = () => (
  <ConnectCard
    title="Retrouvez vos cartes et vos billets"
    text="Connectez-vous pour voyager plus simplement."
    primary={{ label: 'Se connecter', action }}
    secondary={{ label: 'Créer un compte', action }}
    legal={{
      title: 'Vos données servent à gérer votre compte.',
      links: [
        { label: 'Politique de confidentialité', action },
        { label: 'Conditions générales', action },
        { label: 'Mes droits', action },
      ],
    }}
  />
);

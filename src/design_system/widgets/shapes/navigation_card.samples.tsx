import { Illustration } from '#/design_system/widgets/icons/illustration';
import { InfoMessage } from './info_message';
import { NavigationCard } from './navigation_card';
import { Tag } from './tag';

const press = () => {};

export const Simple = () => (
  <NavigationCard
    title="Notifications"
    icon="NavigationAndAction/home"
    subtitles={['Alertes de trafic et conseils', 'Toutes activées']}
    count={12}
    countLabel="12 nouvelles notifications"
    onPress={press}
  >
    <InfoMessage type="warning">Deux appareils</InfoMessage>
  </NavigationCard>
);

export const ExternalNavigationCard = () => (
  <NavigationCard title="Conditions générales" subtitles={['railvo.example']} leads="outside" onPress={press} />
);

export const InfoCard = () => <NavigationCard title="Assurance annulation" leads="details" onPress={press} />;

export const SimpleIconCard = () => (
  <NavigationCard title="Scanner un billet" icon="Payment/cart" leads={undefined} onPress={press} />
);

export const AddCard = () => (
  <NavigationCard title="Ajouter une carte" subtitles={['Réduction ou abonnement']} leads="new" onPress={press} />
);

export const ChipsCard = () => (
  <NavigationCard
    title="Mes cartes"
    onPress={press}
    footer={
      <>
        <Tag topic="tips" text="Avantage Jeune" /> <Tag topic="travel" text="Liberté" />
      </>
    }
  />
);

export const PushNavigationCard = () => (
  <NavigationCard
    title="Numéros d’urgence"
    subtitles={['À bord et en gare']}
    leading={
      <div style={{ width: 96 }}>
        <Illustration name="phone" />
      </div>
    }
    onPress={press}
  />
);

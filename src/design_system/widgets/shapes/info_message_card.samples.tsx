import { InfoMessageCard } from './info_message_card';

const text =
  'En raison de travaux, les trains sont détournés par Lisieux. Comptez 20 minutes de plus, et vérifiez la voie avant de monter à bord.';

export const Pressable = () => (
  <InfoMessageCard tone="info" title="Travaux à Caen" text={text} linkLabel="Lire la suite" onPress={() => {}} />
);
export const Plain = () => (
  <>
    <InfoMessageCard tone="positive" text="Votre billet est annulé." />
    <InfoMessageCard tone="warning" title="Attention" text={text} />
    <InfoMessageCard tone="alert" title="Paiement refusé" text="Votre banque a refusé le paiement." />
  </>
);

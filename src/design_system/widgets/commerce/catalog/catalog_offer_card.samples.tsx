import { Button } from '#/design_system/widgets/forms/button';
import { CatalogOfferCard } from './catalog_offer_card';
import { ListPictoText } from './list_picto_text';

const nothing = () => {};
const offer = {
  title: 'Carte Pallisto Adulte pour toute la famille',
  subtitle: 'De 26 à 59 ans',
  tag: 'Jusqu’au 12 juin',
  price: { price: '49,00 €', formerPrice: '59,00 €', note: 'valable un an' },
  action: <Button action={nothing}>Acheter</Button>,
};

export const Head = () => <CatalogOfferCard {...offer} />;
export const Collapsed = () => <CatalogOfferCard {...offer} isCollapsed />;
export const Points = () => (
  <div style={{ display: 'grid', gap: 24 }}>
    <ListPictoText
      icon="Divers/luggages"
      title="Trois bagages par personne"
      subtitle="Dont un <b>grand</b>, étiqueté à votre nom."
      link={{ label: 'Les tailles en détail', action: nothing }}
    />
    <ListPictoText icon="ServicesOnBoard/wifi" subtitle="Wifi gratuit à bord" />
  </div>
);

import { OrderFare } from './order_fare';

export const Fares = () => (
  <div style={{ display: 'grid', gap: 8 }}>
    <OrderFare title="Voyage initial" subtitle="Rennes – Lyon Part-Dieu, 3 voyageurs" price="-148,00 €" />
    <OrderFare title="Prix de votre nouveau voyage, avec l’assurance annulation" price="1 206,00 €" />
    <OrderFare title="À payer" price="1 058,00 €" isTotal />
  </div>
);
export const Small = () => (
  <div style={{ display: 'grid', gap: 8 }}>
    <OrderFare
      size="small"
      title="Frais d’échange"
      subtitle="Gratuit jusqu’à 7 jours avant le départ"
      price="19,00 €"
    />
    <OrderFare size="small" title="Supplément" price="36,00 €" isTotal />
  </div>
);
export const WithoutPrice = () => <OrderFare title="1 voyage" />;

import { Button } from '#/design_system/widgets/forms/button';
import { Message } from '#/design_system/widgets/shapes/message';
import { OrderSummary } from './order_summary';

const nothing = () => {};

export const BalanceOfAnExchange = () => (
  <OrderSummary
    label="Montant de l’échange"
    title="Montant de l’échange"
    lines={[
      { title: 'Voyage initial', price: '78,00 €' },
      { title: 'Nouveau voyage', subtitle: 'Avec les options gardées', price: '95,00 €' },
    ]}
    moreLines={[
      { title: 'Différence', price: '17,00 €' },
      { title: 'Frais', price: '0,00 €' },
    ]}
    total={{ title: 'À payer', price: '17,00 €' }}
    actions={
      <>
        <Button action={nothing}>Valider le panier</Button>
        <Button kind="secondary" action={nothing}>
          Revenir à votre voyage
        </Button>
      </>
    }
  >
    <Message
      type="info_message"
      text="Votre carte sera débitée de la différence."
      link={{ label: 'En savoir plus', action: nothing }}
    />
  </OrderSummary>
);

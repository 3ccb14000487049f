import { Card } from './card';
import { Message } from './message';

const text = 'En raison de travaux, les trains sont détournés par Lisieux.\nComptez 20 minutes de plus.';

export const MEAMaxi = () => (
  <Message type="roadworks" title="Travaux à Caen" text={text} link={{ label: 'En savoir plus', action: () => {} }} />
);

export const MEAMaxiCard = () => (
  <Card>
    <Message type="alert" text={text} />
  </Card>
);

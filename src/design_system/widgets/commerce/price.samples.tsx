import { Price } from './price';

const row = { display: 'flex', flexWrap: 'wrap', gap: 16, alignItems: 'end' } as const;

export const Sizes = () => (
  <div style={row}>
    {(['extraSmall', 'small', 'medium', 'large', 'extraLarge'] as const).map((size) => (
      <Price key={size} price="1 234,50 €" size={size} />
    ))}
  </div>
);
export const From = () => <Price price="45,00 €" prefix="à partir de" />;
export const Cheapest = () => <Price price="19,00 €" prefix="le moins cher" tone="highlighted" />;
export const Crossed = () => <Price price="49,00 €" formerPrice="98,00 €" size="extraLarge" />;
export const InsteadOf = () => (
  <Price price="49,00 €" prefix="avec la carte" formerPrice="70,00 €" insteadOf="au lieu de :" size="small" />
);
export const WithNote = () => <Price price="4,99 €" prefix="dès" note="par mois, sans engagement" />;
export const Refund = () => <Price price="-36,00 €" size="large" />;

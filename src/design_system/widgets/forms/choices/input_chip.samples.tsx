import { InputChip } from './input_chip';

const go = () => {};

export const Removable = () => <InputChip onRemove={go}>Carte Avantage Jeune</InputChip>;
export const Pressable = () => (
  <InputChip onPress={go} onRemove={go}>
    Code promo ETE26
  </InputChip>
);
export const OnTheSurface = () => (
  <div style={{ padding: 8, background: 'var(--surface)' }}>
    <InputChip on="surface" onRemove={go}>
      Fauteuil roulant
    </InputChip>
  </div>
);

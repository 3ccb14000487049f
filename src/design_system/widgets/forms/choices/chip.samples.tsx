import { type ComponentProps, useState } from 'react';
import { Chip } from './chip';

function Choice({ selected, ...chip }: ComponentProps<typeof Chip>) {
  const [on, setOn] = useState(selected ?? false);
  return <Chip {...chip} selected={on} action={() => setOn(!on)} />;
}

export const ChoiceChip = () => (
  <>
    <Choice selected>08h</Choice> <Choice>10h</Choice>{' '}
    <Choice icon="NavigationAndAction/check" size="large">
      Oui
    </Choice>{' '}
    <Choice size="large" selected icon="Typology/bike_circle">
      Vélo
    </Choice>
  </>
);
export const ActionChip = () => (
  <>
    <Chip action={() => {}} selected={false} count={0}>
      Éviter une ligne
    </Chip>{' '}
    <Choice selected count={3}>
      Mode de transport
    </Choice>
  </>
);
export const FilterChip = () => <Choice trailing="NavigationAndAction/arrow_down">Trajets via</Choice>;
export const Disabled = () => <Chip count={0}>Éviter une ligne</Chip>;
export const OnTheSurface = () => (
  <div style={{ padding: 8, background: 'var(--surface)' }}>
    <Choice on="surface">Ce soir</Choice>
  </div>
);

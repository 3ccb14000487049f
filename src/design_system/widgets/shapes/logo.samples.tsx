import { Icon } from '#/design_system/widgets/icons/icon';
import { Logo } from './logo';

const row = { display: 'flex', flexWrap: 'wrap', gap: 8, alignItems: 'center' } as const;

export const Logos = () => (
  <div style={row}>
    <Logo>
      <Icon name="Supplier/avis" size={48} />
    </Logo>
    <Logo isWide>
      <Icon name="Supplier/avis" size={48} />
    </Logo>
  </div>
);

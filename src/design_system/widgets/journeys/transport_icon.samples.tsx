import { icons } from './sample_trips';
import { TransportIcon } from './transport_icon';

export const All = () => (
  <div style={{ display: 'flex', flexWrap: 'wrap', gap: 8, alignItems: 'center' }}>
    {icons.map((icon, index) => (
      <TransportIcon key={index} icon={icon} />
    ))}
  </div>
);

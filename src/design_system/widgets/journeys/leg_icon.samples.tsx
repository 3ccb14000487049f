import { LegIcon } from './leg_icon';
import { lines } from './sample_trips';

export const All = () => (
  <ul style={{ display: 'grid', gap: 8 }}>
    {lines.map((line) => (
      <li key={line.id}>
        <LegIcon line={line} />
      </li>
    ))}
  </ul>
);

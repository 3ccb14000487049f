import { Separator } from './separator';

export const Separators = () => (
  <div style={{ display: 'grid', gap: 16 }}>
    {(['card', 'surface', 'rule', 'dashed', 'section'] as const).map((kind) => (
      <Separator key={kind} kind={kind} />
    ))}
  </div>
);

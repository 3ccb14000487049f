import { Avatar, type AvatarType } from './avatar';

const row = { display: 'flex', flexWrap: 'wrap', gap: 8, alignItems: 'center' } as const;
const types: AvatarType[] = [
  'nursery',
  'visitor',
  'pet',
  'disabled',
  'bike',
  'foldedBike',
  'home',
  'calendar',
  'agent',
];
const photo = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><rect width="8" height="8" fill="#127996"/><circle cx="4" cy="3" r="1.5" fill="#f1c83c"/><circle cx="4" cy="8" r="3" fill="#f1c83c"/></svg>',
)}`;

export const Sizes = () => (
  <div style={row}>
    {(['extraSmall', 'small', 'large', 'extraLarge'] as const).map((size, index) => (
      <Avatar key={size} size={size} initials="CD" colorOf={index} />
    ))}
  </div>
);
export const Types = () => (
  <div style={row}>
    {types.map((type) => (
      <Avatar key={type} type={type} />
    ))}
  </div>
);
export const Named = () => (
  <div style={row}>
    {['Camille Durand', 'Émilie Lefèvre', 'Lou Martin'].map((name) => (
      <Avatar key={name} initials={name[0]} colorOf={name} />
    ))}
  </div>
);
export const Selected = () => (
  <div style={row}>
    <Avatar initials="CD" colorOf={1} isSelected />
    <Avatar picture={photo} size="large" isSelected />
    <Avatar picture={photo} size="large" />
  </div>
);

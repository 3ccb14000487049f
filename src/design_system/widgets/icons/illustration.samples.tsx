import { Illustration } from './illustration';

const names = Object.keys(import.meta.glob('./illustrations/*.svg')).map((path) => path.slice(16, -4));

export const All = () => (
  <ul style={{ display: 'grid', gridTemplateColumns: 'repeat(auto-fill, minmax(8rem, 1fr))', gap: 16 }}>
    {names.map((name) => (
      <li key={name}>
        <Illustration name={name} />
        {name}
      </li>
    ))}
  </ul>
);

export const Unknown = () => <Illustration name="no_such_moment" />;

import families from 'virtual:icon-names';
import { Icon } from './icon';

export const All = () =>
  families.map((text) => {
    const [family, ...names] = text.split(' ');
    return (
      <section key={family}>
        <h3>{family}</h3>
        <ul style={{ display: 'flex', flexWrap: 'wrap', gap: 12 }}>
          {names.map((name) => (
            <li key={name} title={`${family}/${name}`}>
              <Icon name={`${family}/${name}`} />
            </li>
          ))}
        </ul>
      </section>
    );
  });

export const Larger = () => <Icon name="Supplier/eurostar" size={48} label="Eurostar" />;

export const InTheColourOfTheText = () => (
  <p style={{ color: 'var(--error)' }}>
    <Icon name="NavigationAndAction/bin" /> <Icon name="Supplier/eurostar_monochrome" />
  </p>
);

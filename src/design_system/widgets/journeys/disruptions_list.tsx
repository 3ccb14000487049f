import { Children, type ReactNode } from 'react';
import { Icon } from '#/design_system/widgets/icons/icon';
import css from './disruptions_list.module.css';

/** What the operator tells about disruptions, one after the other. */
export const DisruptionsList = ({ title, children }: { title: string; children: ReactNode }) => (
  <section>
    <h2 className={css.title}>
      <Icon name="Supplier/velk_voyageurs" size={56} />
      {title}
    </h2>
    <ul className={css.disruptions}>
      {Children.map(children, (child) => (
        <li>{child}</li>
      ))}
    </ul>
  </section>
);

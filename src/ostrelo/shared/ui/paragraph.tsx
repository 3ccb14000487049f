import { findIcon } from '#/design_system/widgets/icons/catalogue';
import { Icon } from '#/design_system/widgets/icons/icon';
import type { RichParagraph } from '#/sdk_model/common/rich_texts';
import css from './paragraph.module.css';

/** Lines of the backend's, each behind an icon or a short text. */
export const Paragraph = ({ paragraph: { title, options } }: { paragraph: RichParagraph }) => (
  <section className={css.paragraph}>
    <h3>{title}</h3>
    <ul>
      {options.map(({ iconId, prefix, title }, index) => (
        <li key={index}>
          {iconId ? <Icon name={findIcon(iconId)} size={20} /> : prefix && <span>{prefix}</span>}
          {title}
        </li>
      ))}
    </ul>
  </section>
);

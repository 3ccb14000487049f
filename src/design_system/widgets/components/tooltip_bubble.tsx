import { LinkButton } from '#/design_system/widgets/forms/link_button';
import css from './tooltip_bubble.module.css';

type Side = 'bottom' | 'top' | 'right' | 'left';

type Props = {
  /** Where the bubble stands as seen from what it explains, and the end near which it points there. */
  position: `${Side & ('bottom' | 'top')}-${'left' | 'right'}` | `${Side & ('left' | 'right')}-${'top' | 'bottom'}`;
  title?: string | undefined;
  text: string;
  /** Titles of buttons, with what they do. */
  buttons?: Readonly<Record<string, () => void>>;
};

/** Explains what stands next to it, at which it points. */
export function TooltipBubble({ position, title, text, buttons }: Props) {
  const [side, end] = position.split('-');
  return (
    <section className={css.bubble} data-side={side} data-end={end}>
      <div className={css.card} data-scheme="inverse">
        {title && <h3>{title}</h3>}
        <p>{text}</p>
        {buttons && (
          <div className={css.buttons}>
            {Object.entries(buttons).map(([label, action]) => (
              <LinkButton key={label} action={action}>
                {label}
              </LinkButton>
            ))}
          </div>
        )}
      </div>
    </section>
  );
}

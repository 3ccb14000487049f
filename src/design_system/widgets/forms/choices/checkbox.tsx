import type { ReactNode } from 'react';
import { Expandable } from '#/design_system/widgets/components/expandable';
import css from './checkbox.module.css';

type Props = {
  /** What is chosen; a text, or an icon with a label. A box without any needs `spoken`. */
  children?: ReactNode;
  checked: boolean;
  /** Without one the box is shown but cannot be changed. */
  onChange?: ((checked: boolean) => void) | undefined;
  /** Takes a whole row, with the box at its end. */
  row?: boolean;
  /** What screen readers say in place of the text. */
  spoken?: string | undefined;
  /** Opens below while the box is checked. */
  content?: ReactNode;
};

export function Checkbox({ children, checked, onChange, row = false, spoken, content }: Props) {
  return (
    <>
      <label className={css.checkbox} data-row={row}>
        <input
          type="checkbox"
          checked={checked}
          disabled={!onChange}
          aria-label={spoken}
          onChange={(event) => onChange?.(event.target.checked)}
        />
        {children && <span>{children}</span>}
      </label>
      {content && (
        <Expandable open={checked}>
          <div className={css.content}>{content}</div>
        </Expandable>
      )}
    </>
  );
}

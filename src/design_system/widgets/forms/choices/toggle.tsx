import type { ReactNode } from 'react';
import { Loader } from '#/design_system/widgets/components/loader';
import { Card } from '#/design_system/widgets/shapes/card';
import css from './toggle.module.css';

type Props = {
  /** What is switched. */
  children: ReactNode;
  checked: boolean;
  onChange: (checked: boolean) => void;
  /** The last change is on its way; until it is over there can be no other. */
  loading?: boolean;
  /** What screen readers say in place of the content. */
  spoken?: string | undefined;
};

/** A row with a switch at its end. */
export function Toggle({ children, checked, onChange, loading = false, spoken }: Props) {
  return (
    <label className={css.row}>
      <span className={css.content}>{children}</span>
      <span className={css.switch}>
        <input
          type="checkbox"
          role="switch"
          checked={checked}
          aria-busy={loading}
          aria-label={spoken}
          onChange={() => loading || onChange(!checked)}
        />
        {loading && <Loader />}
      </span>
    </label>
  );
}

type CardProps = Omit<Props, 'children'> & {
  title: string;
  subtitle?: string | undefined;
  /** Stands under the row. */
  children?: ReactNode;
  /** What the card lies on. */
  on?: 'background' | 'surface';
};

export function ToggleCard({ title, subtitle, children, on = 'background', ...toggle }: CardProps) {
  return (
    <Card
      on={on}
      footer={children}
      header={
        <Toggle {...toggle}>
          {title}
          {subtitle && <small>{subtitle}</small>}
        </Toggle>
      }
    />
  );
}

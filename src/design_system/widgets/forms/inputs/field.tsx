import { type ReactNode, useId } from 'react';
import { TooltipButton } from '#/design_system/widgets/components/tooltip_button';
import { ErrorMessage } from './error_message';
import css from './field.module.css';

type ControlAttributes = {
  disabled: boolean;
  'aria-required': boolean;
  'aria-invalid': boolean;
  'aria-describedby': string;
};

type Props = {
  label: string;
  mandatory?: boolean | undefined;
  disabled?: boolean | undefined;
  problem: string | undefined;
  /** Belongs to the value, and shows with it. */
  prefix?: string | undefined;
  before?: ReactNode;
  after?: ReactNode;
  /** Explains the field. */
  onInfo?: (() => void) | undefined;
  children: (attributes: ControlAttributes) => ReactNode;
};

/** The frame around an input or a drop-down list: its label, and below it what is wrong. */
export function Field({
  label,
  mandatory = false,
  disabled = false,
  problem,
  prefix,
  before,
  after,
  onInfo,
  children,
}: Props) {
  const id = useId();
  return (
    <div className={css.field} data-wrong={problem !== undefined}>
      <div className={css.box}>
        {before}
        <label className={css.label}>
          <span className={css.caption}>
            {label}
            {mandatory && <span aria-hidden>*</span>}
          </span>
          {prefix && <span className={css.prefix}>{prefix}</span>}
          {children({
            disabled,
            'aria-required': mandatory,
            'aria-invalid': problem !== undefined,
            'aria-describedby': id,
          })}
        </label>
        {after}
      </div>
      {onInfo && (
        <span className={css.info} inert={disabled}>
          <TooltipButton onOpen={onInfo} />
        </span>
      )}
      <div className={css.problem}>
        <ErrorMessage id={id} text={problem} />
      </div>
    </div>
  );
}

import { i18n } from '#/i18n';
import css from './bullets.module.css';

type Props = {
  count: number;
  /** The one that is shown, from 0. */
  position: number;
  onPress: () => void;
  label?: string | undefined;
};

/** Tells which of several things is shown; a press leads to the next one. */
export function Bullets({ count, position, onPress, label }: Props) {
  return (
    <button
      type="button"
      className={css.bullets}
      aria-label={label ?? i18n('accessibility_elementIndicator', position + 1, count)}
      onClick={onPress}
    >
      {Array.from({ length: count }, (_, index) => (
        <i key={index} data-shown={index === position} />
      ))}
    </button>
  );
}

import { colorFromHex, colorOnBackground } from '#/design_system/theme/colors';
import css from './line_label.module.css';

type Props = {
  children: string;
  /** As the backend sends colours. */
  color?: string | undefined;
  textColor?: string | undefined;
  radius?: number;
};

/** The name of a line on its colour. */
export const LineLabel = ({ children, color, textColor, radius }: Props) => (
  <span
    className={css.label}
    style={{
      '--fill': colorFromHex(color) ?? colorOnBackground(textColor),
      '--content': colorFromHex(textColor) ?? colorOnBackground(color),
      borderRadius: radius,
    }}
  >
    {children}
  </span>
);

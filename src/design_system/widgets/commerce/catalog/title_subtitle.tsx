import { RichText } from '#/design_system/widgets/components/rich_text';
import css from './title_subtitle.module.css';

type Props = {
  title?: string | undefined;
  /** May hold HTML. */
  subtitle?: string | undefined;
  size?: 'small' | 'medium' | 'large';
  /** Takes the links in the subtitle; otherwise they open outside of the app. */
  onLinkPress?: ((address: string) => void) | undefined;
};

export const TitleSubtitle = ({ title, subtitle, size = 'small', onLinkPress }: Props) => (
  <div className={css.texts} data-size={size}>
    {title && <b>{title}</b>}
    {subtitle && (
      <div className={css.subtitle}>
        <RichText html={subtitle} {...(onLinkPress && { onLink: onLinkPress })} />
      </div>
    )}
  </div>
);

import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { Icon, type IconName } from '#/design_system/widgets/icons/icon';
import { TitleSubtitle } from './title_subtitle';
import css from './list_picto_text.module.css';

type Props = {
  icon: IconName | undefined;
  title?: string | undefined;
  /** May hold HTML. */
  subtitle?: string | undefined;
  link?: { label: string; action: () => void } | undefined;
  /** Takes the links in the subtitle; otherwise they open outside of the app. */
  onLinkPress?: ((address: string) => void) | undefined;
};

/** One point of a list that explains something. */
export const ListPictoText = ({ icon, title, subtitle, link, onLinkPress }: Props) => (
  <div className={css.point}>
    <Icon name={icon} />
    <div className={css.text}>
      <TitleSubtitle title={title} subtitle={subtitle} size="medium" onLinkPress={onLinkPress} />
      {link && <LinkButton action={link.action}>{link.label}</LinkButton>}
    </div>
  </div>
);

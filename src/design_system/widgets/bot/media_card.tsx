import type { ReactNode } from 'react';
import { ButtonsGroup } from '#/design_system/widgets/forms/buttons_group';
import { Icon, type IconName } from '#/design_system/widgets/icons/icon';
import { Card } from '#/design_system/widgets/shapes/card';
import css from './media_card.module.css';

type Props = {
  icon?: IconName | undefined;
  title?: string | undefined;
  subtitle?: string | undefined;
  /** The buttons, the primary one first. */
  children?: ReactNode;
};

/** Something that the bot shows beside its words. */
export const MediaCard = ({ icon, title, subtitle, children }: Props) => (
  <Card>
    <div className={css.card}>
      {icon && <Icon name={icon} size={40} />}
      {title && <h3>{title}</h3>}
      {subtitle && <p>{subtitle}</p>}
      {children && <ButtonsGroup expand>{children}</ButtonsGroup>}
    </div>
  </Card>
);

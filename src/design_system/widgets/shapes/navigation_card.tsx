import type { ReactNode } from 'react';
import { Spoken } from '#/design_system/widgets/components/spoken';
import { Icon, type IconName } from '#/design_system/widgets/icons/icon';
import { Card, type CardProps } from './card';
import css from './navigation_card.module.css';

type Props = Omit<CardProps, 'header'> & {
  title: string;
  spokenTitle?: string | undefined;
  subtitles?: readonly string[];
  /** Cuts each subtitle after so many lines. */
  maxLines?: number | undefined;
  icon?: IconName | undefined;
  /** Stands in place of the icon, such as a picture. */
  leading?: ReactNode;
};

/** A row that leads somewhere, told in words. More can stand under them. */
export function NavigationCard({ title, spokenTitle, subtitles = [], maxLines, icon, leading, ...card }: Props) {
  return (
    <Card leads="on" {...card}>
      <span className={css.row}>
        {leading ?? (icon && <Icon name={icon} />)}
        <span className={css.text}>
          <b>{spokenTitle ? <Spoken as={spokenTitle}>{title}</Spoken> : title}</b>
          {subtitles.map((subtitle, index) => (
            <span key={index} className={css.subtitle} style={{ '--lines': maxLines }}>
              {subtitle}
            </span>
          ))}
          {card.children}
        </span>
      </span>
    </Card>
  );
}

import type { ReactNode } from 'react';
import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { Card } from './card';
import css from './link_card.module.css';

type Props = { title: string; text?: string | undefined; linkLabel: string; onPress: () => void; picture: ReactNode };

/** Invites to something with a picture and a link. */
export const LinkCard = ({ title, text, linkLabel, onPress, picture }: Props) => (
  <Card>
    <div className={css.row}>
      <div className={css.picture} aria-hidden>
        {picture}
      </div>
      <div className={css.text}>
        <h2>{title}</h2>
        {text && <p>{text}</p>}
        <LinkButton action={onPress}>{linkLabel}</LinkButton>
      </div>
    </div>
  </Card>
);

import type { ReactNode } from 'react';
import { Button } from '#/design_system/widgets/forms/button';
import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import css from './push_card.module.css';

type Props = {
  title: string;
  subtitle: string;
  buttonLabel: string;
  onPress: () => void;
  onClose: () => void;
  picture: ReactNode;
};

/** Pushes one service with a picture, until it is closed. */
export const PushCard = ({ title, subtitle, buttonLabel, onPress, onClose, picture }: Props) => (
  <section className={css.card}>
    <div className={css.head}>
      <div aria-hidden>{picture}</div>
      <div className={css.text}>
        <h2>{title}</h2>
        <p>{subtitle}</p>
      </div>
      <button type="button" aria-label={i18n('close')} onClick={onClose}>
        <Icon name="Native/close_ios" />
      </button>
    </div>
    <Button kind="secondary" on="accent" action={onPress}>
      {buttonLabel}
    </Button>
  </section>
);

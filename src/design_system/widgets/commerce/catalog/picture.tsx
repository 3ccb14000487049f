import { useState } from 'react';
import { Icon } from '#/design_system/widgets/icons/icon';
import css from './picture.module.css';

type Props = {
  address: string | undefined;
  /** Shows all of it, or fills the room. */
  fit?: 'contain' | 'cover';
};

/** A picture from the backend that fills the box around it. A sign stands in where it can't be had. */
export function Picture({ address, fit = 'cover' }: Props) {
  const [failed, setFailed] = useState<string>();
  return (
    <span className={css.picture} data-fit={fit}>
      {address && address !== failed ? (
        <img src={address} alt="" loading="lazy" onError={() => setFailed(address)} />
      ) : (
        <Icon name="NavigationAndAction/images" size={32} />
      )}
    </span>
  );
}

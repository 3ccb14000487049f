import { Avatar, type AvatarProps } from './avatar';
import css from './select_profile.module.css';

type Props = Omit<AvatarProps, 'size'> & { label: string; onPress: () => void };

/** Someone whose details can fill a form. */
export const SelectProfile = ({ label, onPress, isSelected = false, ...avatar }: Props) => (
  <button type="button" className={css.profile} aria-pressed={isSelected} onClick={onPress}>
    <Avatar {...avatar} isSelected={isSelected} size="large" />
    {label}
  </button>
);

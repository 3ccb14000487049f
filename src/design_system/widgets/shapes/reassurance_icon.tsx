import { Icon, type IconName } from '#/design_system/widgets/icons/icon';
import css from './reassurance_icon.module.css';

/** What was done, with the sign that it went well. */
export const ReassuranceIcon = ({ name }: { name: IconName }) => (
  <span className={css.icon}>
    <Icon name={name} size={55} />
    <Icon name="MEA/positive" size={20} />
  </span>
);

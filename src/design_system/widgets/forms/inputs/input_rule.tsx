import { Spoken } from '#/design_system/widgets/components/spoken';
import { Icon, type IconName } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import css from './input_rule.module.css';

type Props = {
  text: string;
  icon: IconName;
  isValid: boolean;
  /** The form was submitted although the rule is broken. */
  isWrong?: boolean;
};

/** One of the rules under a field. A change is announced while the user types. */
export function InputRule({ text, icon, isValid, isWrong = false }: Props) {
  return (
    <p role="status" className={css.rule} data-state={isValid ? 'valid' : isWrong ? 'wrong' : 'open'}>
      <Icon name={icon} size={16} />
      <Spoken as={i18n('accessibility_validated', String(isValid), text)}>{text}</Spoken>
    </p>
  );
}

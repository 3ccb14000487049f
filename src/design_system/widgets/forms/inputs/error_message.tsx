import { Icon } from '#/design_system/widgets/icons/icon';
import css from './error_message.module.css';

/** What is wrong with a field, below it. The field names it as its description. */
export const ErrorMessage = ({ id, text }: { id: string; text: string | undefined }) => (
  <p id={id} className={css.message}>
    {text && (
      <>
        <Icon name="MEA/alert" size={16} />
        {text}
      </>
    )}
  </p>
);

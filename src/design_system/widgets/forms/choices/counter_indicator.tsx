import { Spoken } from '#/design_system/widgets/components/spoken';
import { i18n } from '#/i18n';
import css from './counter_indicator.module.css';

type Props = {
  count: number;
  /** A notification stands out; the base one lies on the primary colour. */
  type?: 'base' | 'notification';
  /** What screen readers say; notifications unless it is given. */
  spoken?: string | undefined;
};

/** A number in a disc, up to nine. */
export function CounterIndicator({ count, type = 'notification', spoken = i18n('notifications', count) }: Props) {
  return (
    <span className={css.counter} data-type={type} data-long={count > 9}>
      <Spoken as={spoken}>{count > 9 ? '9+' : count}</Spoken>
    </span>
  );
}

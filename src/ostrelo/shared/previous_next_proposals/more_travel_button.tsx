import { Loader } from '#/design_system/widgets/components/loader';
import { Icon } from '#/design_system/widgets/icons/icon';
import css from './more_travel_button.module.css';

type Props = {
  label: string;
  direction: 'up' | 'down';
  /** Shows that they are on their way. */
  loading: boolean;
  /** Without one, others are on their way. */
  onPress: (() => void) | undefined;
};

/** Asks for the proposals before or after those in view. It stays where it is, and with it the focus. */
export const MoreTravelButton = ({ label, direction, loading, onPress }: Props) => (
  <button
    type="button"
    className={css.more}
    aria-label={label}
    aria-busy={loading}
    disabled={!onPress && !loading}
    onClick={onPress}
  >
    {loading ? (
      <Loader />
    ) : (
      <>
        {label}
        <Icon name={`NavigationAndAction/arrow_circle_${direction}`} size={16} />
      </>
    )}
  </button>
);

import { Loader } from '#/design_system/widgets/components/loader';
import { Icon } from '#/design_system/widgets/icons/icon';
import { useRunning } from '#/design_system/widgets/utils/running';
import css from './labeled_toggle_button.module.css';

type Props = {
  isOn: boolean;
  /** What a tap does, in either state. */
  removeLabel: string;
  addLabel: string;
  /** Has the change confirmed; a loader stands in until it is over. */
  action: () => void | Promise<void>;
};

/** Keeps something, or lets go of it again. */
export function LabeledToggleButton({ isOn, removeLabel, addLabel, action }: Props) {
  const [busy, run] = useRunning();
  return (
    <button type="button" className={css.toggle} aria-busy={busy} onClick={() => void run(action)}>
      {busy ? (
        <Loader />
      ) : (
        <>
          <Icon name={isOn ? 'NavigationAndAction/less_circle' : 'NavigationAndAction/add_full'} size={16} />
          {isOn ? removeLabel : addLabel}
        </>
      )}
    </button>
  );
}

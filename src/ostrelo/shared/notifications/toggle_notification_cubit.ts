/*
 * Keeps the switch for one subject in line with the phone's permission and the passenger's
 * account. It loads on creation, and every later change, by a press or on return from the
 * settings, goes through one update that reads the account, writes to it and then tells the batch
 * service. Failures end up in the state beside the value that held before.
 */
import { batchService } from '#/ostrelo/core/push/batch_service';
import { pushNotificationService } from '#/ostrelo/core/push/push_notification_service';
import { pushProvider } from '#/ostrelo/core/push/push_provider';
import { Cubit } from '#/platform/state';
import { accountSdk } from '#/sdk/account_sdk';
import type { SdkError } from '#/sdk/sdk_error';

export interface ToggleNotificationState {
  readonly isOn: boolean;
  readonly isLoading: boolean;
  readonly error?: SdkError;
}

/** Whether the passenger wants notifications on one subject. The phone has to allow them too. */
export class ToggleNotificationCubit extends Cubit<ToggleNotificationState> {
  /** The passenger is in the settings, to allow notifications. */
  #isAwaited = false;

  constructor(private readonly optIn: string) {
    super({ isOn: false, isLoading: true });
    void this.#load();
  }

  /**
   * Without permission the account isn't asked, and the switch shows off whatever is stored there.
   * A subject that the account doesn't list counts as off.
   */
  async #load(): Promise<void> {
    if (!(await isAllowed())) return this.emit({ isOn: false, isLoading: false });
    const { response, error } = await readOptIns();
    if (error) this.#fail(error);
    else this.emit({ isOn: response.get(this.optIn) ?? false, isLoading: false });
  }

  /** False when the phone doesn't allow it. */
  toggle = async (isOn: boolean): Promise<boolean> => {
    // Switching off needs no permission. The result speaks of the phone alone: if the update
    // fails, it is still true and the error is in the state.
    if (isOn && !(await pushNotificationService().requestNotificationPermissions())) return false;
    await this.#update(isOn);
    return true;
  };

  openSettings = async (): Promise<void> => {
    this.#isAwaited = await pushNotificationService().requestPermissionInSettings();
  };
  /** The permission may have changed while the app was away. */
  checkPermission = async (): Promise<void> => {
    const isOn = await isAllowed();
    // When allowed, acts only on a pending wish, so a permission granted for some other reason
    // switches nothing on. When not allowed, acts only if the switch is on, to take it back.
    if (isOn ? this.#isAwaited : this.state.isOn) await this.#update(isOn);
    // Cleared in either case, so that one trip to the settings switches on once at most.
    this.#isAwaited = false;
  };

  async #update(isOn: boolean): Promise<void> {
    // Keeps the old value while loading and, by leaving `error` out, drops an earlier failure.
    this.emit({ isOn: this.state.isOn, isLoading: true });
    // Read before the write, so a failing read stops before anything has changed.
    const { response: optIns, error } = await readOptIns();
    if (error) return this.#fail(error);
    const change = await accountSdk().updateOptIn(await pushProvider().installationId(), this.optIn, isOn);
    if (change.error) return this.#fail(change.error);
    this.emit({ isOn, isLoading: false });
    // The map was read before the change, so the new value is laid over a copy: with A on and B
    // off, switching B on passes on both as on. The switch has settled by then and doesn't wait
    // for this.
    await batchService().updateOptIns(new Map(optIns).set(this.optIn, isOn));
  }

  #fail(error: SdkError): void {
    this.emit({ isOn: this.state.isOn, isLoading: false, error });
  }
}

const isAllowed = () => pushNotificationService().hasNotificationPermissions();

/** What the passenger wants to hear of, by subject. */
async function readOptIns() {
  const { response, error } = await accountSdk().getOptIn();
  if (error) return { error };
  const optIns = response.page.optInsBlock.flatMap((block) => block.optIns);
  return { response: new Map(optIns.map(({ id, isActive }) => [id, isActive])) };
}

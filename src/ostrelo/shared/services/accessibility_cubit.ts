import { ostreloPlugin } from '#/bridges/ostrelo_plugin/ostrelo_plugin';
import { accessibleNavigation } from '#/platform/accessibility';
import { device } from '#/platform/device';
import { service } from '#/platform/service';
import { Cubit } from '#/platform/state';

/** Whether the passenger listens to the screens. */
export class AccessibilityCubit extends Cubit<boolean> {
  constructor() {
    super(false);
    accessibleNavigation().changes.listen(() => void this.init());
  }

  /** Android says so of other helpers as well. */
  async init(): Promise<void> {
    const { isOn } = accessibleNavigation();
    this.emit(isOn && (device().platform !== 'android' || (await ostreloPlugin().isTalkBackEnabled())));
  }
}

export const accessibilityCubit = service(() => new AccessibilityCubit());

/*
 * Holds the chosen theme as state and passes it on to the backend's settings and, outside the web,
 * to the system's parts around the app. The constructor reads the stored choice, and
 * changePreferences stores a new one before it tells anyone. A change of the system's colours
 * matters only while the mode is "system".
 */
import { device } from '#/platform/device';
import { service } from '#/platform/service';
import { Cubit } from '#/platform/state';
import { appEnvironmentService } from '#/sdk/app_environment_service';
import { storageSdk } from '#/sdk/storage_sdk';

const modes = ['system', 'light', 'dark'] as const;
export type ThemeMode = (typeof modes)[number];

/** The colours that the passenger has chosen; dark ones without a choice. */
export class ThemeCubit extends Cubit<ThemeMode> {
  readonly #isDark = matchMedia('(prefers-color-scheme: dark)');

  constructor() {
    // An unknown stored word gives undefined. That is kept apart from "dark", because the backend
    // is told DarkMode_Native without a choice and DarkMode_Custom with one.
    const stored = modes.find((mode) => mode === storageSdk().themeMode.get());
    super(stored ?? 'dark');
    this.#tell(stored);
    // The state stays "system", so nothing is emitted; only the name for the backend changes.
    this.#isDark.addEventListener('change', () => this.state === 'system' && this.#tellBackend('system'));
  }

  async changePreferences(mode: ThemeMode): Promise<void> {
    // If storing fails, neither the settings nor the listeners hear of the new mode.
    await storageSdk().themeMode.set(mode);
    this.#tell(mode);
    this.emit(mode);
  }

  #tell(mode: ThemeMode | undefined): void {
    this.#tellBackend(mode);
    if (device().platform !== 'web') void tellShell(mode ?? 'dark');
  }
  #tellBackend(mode: ThemeMode | undefined): void {
    const themes = {
      light: 'LightMode_Custom',
      dark: 'DarkMode_Custom',
      system: this.#isDark.matches ? 'DarkMode_System' : 'LightMode_System',
    };
    appEnvironmentService().settings.theme = mode ? themes[mode] : 'DarkMode_Native';
  }
}

export const themeCubit = service(() => new ThemeCubit());

/** The system's own parts around the app follow its theme. */
async function tellShell(mode: ThemeMode): Promise<void> {
  const { ostreloPlugin } = await import('#/bridges/ostrelo_plugin/ostrelo_plugin');
  await ostreloPlugin().updateAppTheme(mode);
}

import { appEnvironmentService } from './app_environment_service';

/** The developer's log: silent but on test servers. */
export function log(level: 'debug' | 'info' | 'warn' | 'error', ...parts: unknown[]): void {
  if (appEnvironmentService().isHorsProdOrDevMode) console[level](...parts);
}

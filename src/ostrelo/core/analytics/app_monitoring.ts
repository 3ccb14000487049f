import { device } from '#/platform/device';
import { recorder } from '#/platform/recorder';
import { service } from '#/platform/service';
import { log } from '#/sdk/log';
import { monitoringEvents } from '#/sdk/monitoring';
import { storageSdk } from '#/sdk/storage_sdk';

type Meta = Readonly<Record<string, string>>;

export interface MonitoringAgent {
  start(options: { userId: string }): Promise<void>;
  setMeta(key: string, value: string): void;
  report(event: { name: string; meta: Meta; startTime?: number; duration?: number }): void;
}

export const monitoringAgent = service<MonitoringAgent>(() => recorder<MonitoringAgent>());

/** What the app tells of its own health. Nothing is reported before `setup`, or after it has failed. */
export class AppMonitoring {
  #isSetUp = false;

  constructor() {
    monitoringEvents.listen(({ name, category, meta }) => this.reportEvent(name, category, meta));
  }

  async setup(): Promise<void> {
    this.#isSetUp = true;
    try {
      await monitoringAgent().start({ userId: device().id ?? '' });
      monitoringAgent().setMeta('correlationid', correlationId());
    } catch (error) {
      this.#isSetUp = false;
      log('warn', 'Monitoring could not be set up, no data will be sent.', error);
    }
  }

  reportEvent(name: string, category: string, meta: Meta = {}): void {
    this.#report(name, { category, correlationid: correlationId(), ...meta });
  }

  /** How long after its launch the app came to a step. */
  reportSessionTime(step: string, additionalMeta: Meta = {}): void {
    const meta = { category: 'Timer', step, correlationid: correlationId(), ...additionalMeta };
    this.#report(`session-time-${step}`, meta, { startTime: Date.now(), duration: Math.round(performance.now()) });
  }

  reportGetLocationTiming(timeLimit: number, { timing }: { timing?: number } = {}): void {
    const duration = timing === undefined ? {} : { duration: String(Math.round(timing)) };
    this.reportEvent('GetLocationDuration', 'GeoTracking', { ...duration, timeOut: String(timeLimit) });
  }

  #report(name: string, meta: Meta, times: { startTime?: number; duration?: number } = {}): void {
    if (!this.#isSetUp) return;
    try {
      monitoringAgent().report({ name, meta, ...times });
    } catch (error) {
      log('warn', `Issue during ${name}`, error);
    }
  }
}

export const appMonitoring = service(() => new AppMonitoring());

const correlationId = () => storageSdk().correlationId.get() ?? 'Unknown';

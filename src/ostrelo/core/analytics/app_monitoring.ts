/*
 * Turns what happens in the app into events for a monitoring agent: steps of the launch, page
 * performance, failed requests and unreadable answers. Some are reported by direct calls, others
 * come from the listeners of the constructor or from the request interceptor that `setup` adds.
 * They all end in `#attempt`, which drops them while the monitoring is not set up and logs what
 * the agent throws. Paths of requests are stripped of personal data before they become part of an
 * event.
 */
import { toErrorReport, withoutPersonalData } from '#/ostrelo/core/errors/error_report';
import { device } from '#/platform/device';
import type { HttpFailure } from '#/platform/http';
import { recorder } from '#/platform/recorder';
import { service } from '#/platform/service';
import { unreadableAnswers } from '#/sdk/api/endpoint';
import { httpClient } from '#/sdk/http_client';
import { log } from '#/sdk/log';
import { monitoringEvents } from '#/sdk/monitoring';
import { storageSdk } from '#/sdk/storage_sdk';
import { OutputErrorMessage } from '#/sdk_model/common/messages';
import type { FrameReport } from './frame_monitor';
import { requestMarkers } from './request_markers';

type Meta = Readonly<Record<string, string>>;

export interface MonitoringAgent {
  start(options: { userId: string }): Promise<void>;
  setMeta(key: string, value: string): void;
  setView(name: string): void;
  sessionId(): string | undefined;
  report(event: { name: string; meta: Meta; startTime?: number; duration?: number }): void;
  /** Follows a request until `finish`. */
  mark(method: string, url: string): RequestMarker;
}
export interface RequestMarker {
  finish(answer: {
    status?: number | undefined;
    /** By which the backend's own monitoring knows the request. */
    tracingId?: string | undefined;
    error?: string | undefined;
  }): void;
}

/**
 * Stands in until a real agent is given with `use`. It has to return a marker for each request,
 * and without a session id `startMonitoring` neither compares nor stores one.
 */
export const monitoringAgent = service<MonitoringAgent>(() =>
  recorder<MonitoringAgent>({ mark: () => recorder<RequestMarker>(), sessionId: () => undefined }),
);

/** When something happened, in milliseconds since the app's launch. */
export const sinceLaunch = (): number => Math.round(performance.now());

/** What the app tells of its own health. Nothing is reported before `setup`, or after it has failed. */
export class AppMonitoring {
  #isSetUp = false;

  /**
   * Listening begins with the first use of the service, not with `setup`; what arrives before that
   * is dropped in `#attempt`.
   */
  constructor() {
    monitoringEvents.listen(({ name, category, meta }) => this.reportEvent(name, category, meta));
    unreadableAnswers.listen(({ path, error }) => this.#reportUnreadableAnswer(path, error));
  }

  async setup(): Promise<void> {
    // Set before the agent has started, so events that occur meanwhile are already passed on. A
    // failure takes it back.
    this.#isSetUp = true;
    try {
      await monitoringAgent().start({ userId: device().id ?? '' });
      monitoringAgent().setMeta('correlationid', correlationId());
      // Comes last, so that requests are left alone when the start has failed. Each successful
      // call adds another interceptor, so `setup` is meant to run once.
      httpClient().interceptors.push(requestMarkers(monitoringAgent(), (failure) => this.#reportServerError(failure)));
    } catch (error) {
      this.#isSetUp = false;
      log('warn', 'Monitoring could not be set up, no data will be sent.', error);
    }
  }

  getSessionID = (): string | undefined => monitoringAgent().sessionId();
  setView(name: string): void {
    this.#attempt('setView', () => monitoringAgent().setView(name));
  }

  reportEvent(name: string, category: string, meta: Meta = {}): void {
    // The caller's values come last and win over the category and the correlation id given here.
    this.#report(name, { category, correlationid: correlationId(), ...meta });
  }

  /** How long after its launch the app came to a step. */
  reportSessionTime(step: string, additionalMeta: Meta = {}, duration = sinceLaunch()): void {
    const meta = { category: 'Timer', step, correlationid: correlationId(), ...additionalMeta };
    // The moment the step was reached, as wall-clock time: an origin of 1,700,000,000,000 and a
    // duration of 1500 give 1,700,000,001,500.
    const startTime = Math.round(performance.timeOrigin + duration);
    this.#report(`session-time-${step}`, meta, { startTime, duration });
  }

  reportGetLocationTiming(timeLimit: number, { timing }: { timing?: number } = {}): void {
    // Without a timing the key is left out, while a timing of 0 is kept. A timing of 812.6 becomes
    // "813", as text, because `Meta` holds nothing else.
    const duration = timing === undefined ? {} : { duration: String(Math.round(timing)) };
    this.reportEvent('GetLocationDuration', 'GeoTracking', { ...duration, timeOut: String(timeLimit) });
  }

  /** How smoothly a page has moved. */
  reportFrameMetrics(route: string, { averageFps, frozenFrameCount }: FrameReport, partners: Meta): void {
    // Each metric is an event of its own, such as `performance-averageFps-HomeScreenRoute`. Its
    // value travels in `duration`, though it is a rate or a count and not a time.
    for (const [metric, value] of Object.entries({ averageFps, frozenFrameCount })) {
      const meta = { category: 'Performance', route, metric, ...partners };
      this.#report(`performance-${metric}-${route}`, meta, { startTime: Date.now(), duration: value });
    }
  }

  #reportServerError({ request, response, message }: HttpFailure): void {
    const serviceName = withoutPersonalData(request.path);
    this.#report(`HttpFailure - ${serviceName} - ${response?.status ?? null}`, {
      category: 'ServerAlert',
      correlationid: request.headers['x-correlationid'] ?? 'unknown',
      errorCode: titleOf(response?.data) ?? withoutPersonalData(message),
      serviceName,
    });
  }

  #reportUnreadableAnswer(path: string, { cause }: Error): void {
    const serviceName = withoutPersonalData(path);
    const { message, stack } = toErrorReport(cause);
    // Takes the type from the wording of the error: a message with " to 'TripList'" gives
    // `TripList`. Any other wording gives "unknown", so this depends on how the reader phrases its
    // errors.
    const expected = /(?<=' to ')[^']+/.exec(message)?.[0] ?? 'unknown';
    this.reportEvent(`DeserializationError - ${serviceName}`, 'AppError', {
      errorCode: `Deserialization Error on ${expected}`,
      error: message,
      stackTrace: stack,
      serviceName,
    });
  }

  #report(name: string, meta: Meta, times: { startTime?: number; duration?: number } = {}): void {
    this.#attempt(name, () => monitoringAgent().report({ name, meta, ...times }));
  }
  /** A fault of the monitoring never reaches who is monitored. */
  #attempt(name: string, tell: () => void): void {
    // Returns before `tell` runs, so an agent that is not set up is not even called.
    if (!this.#isSetUp) return;
    try {
      tell();
    } catch (error) {
      log('warn', `Issue during ${name}`, error);
    }
  }
}

export const appMonitoring = service(() => new AppMonitoring());

const correlationId = () => storageSdk().correlationId.get() ?? 'Unknown';

/**
 * The title of the backend's error message, if the body can be read as one. Otherwise, as with an
 * HTML page, undefined, and `#reportServerError` falls back to the cleaned message of the failure.
 */
function titleOf(data: unknown): string | undefined {
  try {
    return OutputErrorMessage.read(data).title;
  } catch {
    return undefined;
  }
}

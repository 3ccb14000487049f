/*
 * Checks what the monitoring passes on to its agent, which is replaced by a recorder so that its
 * calls can be read back. Requests go to the test backend and through the interceptor that `setup`
 * installs; the events they cause are then picked out by `events`. The last test is apart from
 * this and checks the sums of `FrameReport`.
 */
import { beforeEach, expect, test } from 'vitest';
import { recorder } from '#/platform/recorder';
import { featureControllerApi } from '#/sdk/api/feature_controller_api';
import { tripControllerApi } from '#/sdk/api/trip_controller_api';
import { userSdk } from '#/sdk/user_sdk';
import { connectBackend, type TestBackend } from '#test/backend';
import { appMonitoring, type MonitoringAgent, monitoringAgent, type RequestMarker } from './app_monitoring';
import { FrameReport } from './frame_monitor';

let backend: TestBackend;
let agent: ReturnType<typeof recorder<MonitoringAgent>>;
let marker: ReturnType<typeof recorder<RequestMarker>>;
beforeEach(async () => {
  backend = connectBackend();
  await userSdk().init();
  marker = recorder<RequestMarker>();
  // Every request gets the same marker, so all `finish` calls land in one list.
  agent = recorder<MonitoringAgent>({ mark: () => marker });
  monitoringAgent.use(agent);
});
const events = () => agent.calls.filter(([name]) => name === 'report').map(([, event]) => event);

test('nothing is told before the set-up, nor when that has failed', async () => {
  appMonitoring().reportSessionTime('splash');
  // This agent fails to start but still reports into the shared recorder, where `events` would
  // find anything that slipped through.
  monitoringAgent.use({
    ...recorder<MonitoringAgent>(),
    report: agent.report,
    start: () => Promise.reject(new Error('No agent')),
  });
  await appMonitoring().setup();
  appMonitoring().reportSessionTime('splash');
  expect(events()).toEqual([]);
});

test('requests are followed, and what goes wrong is told without a name', async () => {
  await appMonitoring().setup();
  const refusal = {
    behaviour: 'X',
    description: { title: '' },
    simpleRedirectionType: 'NONE',
    title: 'Refusé',
    type: '/x',
  };
  backend.answer('/api/v1/tripPass/Martin/QWERTY', refusal, 500);
  await tripControllerApi.getTripPass({ nom: 'Martin', reference: 'QWERTY' });
  // The status is 200, but `trips` is text and cannot be read as a trip list. So the marker
  // finishes normally and the fault is told as a separate event.
  backend.answer('/api/v1/tripPass/Martin/QWERTY', { response: { trips: 'Martin' } });
  await tripControllerApi.getTripPass({ nom: 'Martin', reference: 'QWERTY' });

  expect(marker.calls).toMatchObject([
    ['finish', { status: 500 }],
    ['finish', { status: 200 }],
  ]);
  expect(events()).toMatchObject([
    {
      name: 'HttpFailure - /api/v1/tripPass/*** - 500',
      meta: { category: 'ServerAlert', errorCode: 'Refusé', serviceName: '/api/v1/tripPass/***' },
    },
    {
      name: 'DeserializationError - /api/v1/tripPass/***',
      meta: { category: 'AppError', errorCode: 'Deserialization Error on TripList' },
    },
  ]);
  // Searches everything the agent was given, error messages and stack traces included, not just
  // the fields compared above.
  expect(JSON.stringify(agent.calls)).not.toContain('Martin');
});

test('a fault of the agent stops no request', async () => {
  const fail = () => {
    throw new Error('Broken');
  };
  // Only `mark` and `report` throw. The set-up has to succeed, or the interceptor would not be
  // installed and the request would never meet the fault.
  monitoringAgent.use(recorder<MonitoringAgent>({ mark: fail, setMeta: () => {}, report: fail }));
  await appMonitoring().setup();
  expect((await featureControllerApi.features({})).response).toBeDefined();
});

// Frames of 10 ms count as 60 a second, not 100. One of 20 ms counts as 30, as if it filled two
// sixtieths of a second. One of 600 ms gives 1000 / 600, rounded to 2, and is both slow and
// frozen. No frames give 0.
test.each([
  [[10, 10, 10, 10, 10, 10], 60, 0, 0],
  [[20], 30, 1, 0],
  [[600], 2, 1, 1],
  [[], 0, 0, 0],
])('frames of %j ms are %i a second, %i of them slow and %i frozen', (times, fps, slow, frozen) => {
  const report = new FrameReport();
  for (const time of times) report.add(time);
  expect([report.averageFps, report.slowFrameCount, report.frozenFrameCount]).toEqual([fps, slow, frozen]);
});

/*
 * Runs the barcode reader and the screen setup in a real browser against a filmed code and a
 * played phone. The reader's tests put a fake film, or a refusal, in place of `getUserMedia` and
 * watch what reaches `onScan`. The setup's tests let `playPhone` keep the phone's state in a plain
 * object, which the component changes through the played plugin and the test reads back. App
 * states are sent by hand through `appLifecycle`, and results are mostly polled, since scanning
 * and the plugin calls finish later.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { type MonitoringAgent, appMonitoring, monitoringAgent } from '#/ostrelo/core/analytics/app_monitoring';
import { appLifecycle } from '#/platform/app_lifecycle';
import { device } from '#/platform/device';
import { nativeCode } from '#/platform/native_code';
import { PlayedNativeCode } from '#/platform/played_native_code';
import { Preferences, preferences } from '#/platform/preferences';
import { recorder } from '#/platform/recorder';
import { forgetServices } from '#/platform/service';
import { expectAccessible } from '#test/accessible';
import { filmCode } from '#test/fake_camera';
import { BarcodeReader } from './barcode_reader';
import { BarcodeScreenSetup } from './barcode_screen_setup';

// The fresh preferences go in after `forgetServices`, and a test begins only once they have
// opened.
beforeEach(async () => {
  forgetServices();
  preferences.use(new Preferences());
  await preferences().opened;
});
afterEach(() => void vi.restoreAllMocks());

test('reads the code before the camera, again and again, and after a pause with a new film', async () => {
  // Makes a new film for each call: the reader closes its film on a pause, so one shared stream
  // would be dead on the second opening.
  const film = vi.spyOn(navigator.mediaDevices, 'getUserMedia').mockImplementation(() => filmCode('TICKET-é-42'));
  const onScan = vi.fn();
  const onFlashModeChange = vi.fn();
  const screen = await render(<BarcodeReader onScan={onScan} onFlashModeChange={onFlashModeChange} isScanning />);
  await expect.element(screen.getByRole('progressbar')).toBeVisible();
  // Exactly two calls have to be seen. The reader waits a second after a success, which leaves the
  // poll time to catch the list before a third comes.
  await expect.poll(() => onScan.mock.calls, { timeout: 10_000 }).toEqual([['TICKET-é-42'], ['TICKET-é-42']]);
  await expectAccessible(screen.container);

  // The mock's results are promises of streams; the first is the film that the pause has to stop.
  const [first] = await Promise.all(film.mock.results.map(({ value }) => value as Promise<MediaStream>));
  appLifecycle().add('paused');
  await expect.poll(() => first!.active).toBe(false);
  // The reader says `off` on leaving the front even though no torch was ever asked for.
  expect(onFlashModeChange).toHaveBeenCalledExactlyOnceWith('off');
  // Forgets the scans made so far, so that the count below can only come from the time after the
  // pause.
  onScan.mockClear();
  appLifecycle().add('resumed');
  await expect.poll(() => onScan.mock.calls.length, { timeout: 10_000 }).toBeGreaterThan(0);
  // One opening at the start and one on return; a third would mean that the camera was restarted
  // needlessly.
  expect(film).toHaveBeenCalledTimes(2);
});

test('without a camera the passenger can still choose a photo of the code', async () => {
  // A refused camera leaves the reader without a film, but its file input is drawn all the same.
  vi.spyOn(navigator.mediaDevices, 'getUserMedia').mockRejectedValue(new DOMException('', 'NotAllowedError'));
  const onScan = vi.fn();
  const screen = await render(<BarcodeReader onScan={onScan} />);
  // Takes a still from the fake film to serve as the photo. Muted, the video may play without a
  // gesture, and `play` is awaited so that there is a picture to draw.
  const video = Object.assign(document.createElement('video'), { srcObject: await filmCode('PHOTO'), muted: true });
  await video.play();
  const canvas = Object.assign(document.createElement('canvas'), { width: 1280, height: 720 });
  canvas.getContext('2d')!.drawImage(video, 0, 0);
  const photo = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve));
  await screen.getByLabelText('Choisir une photo').upload(new File([photo!], 'photo.png', { type: 'image/png' }));
  await expect.poll(() => onScan.mock.calls, { timeout: 10_000 }).toEqual([['PHOTO']]);
});

/** A phone at a third of its brightness. */
function playPhone(platform: 'android' | 'ios') {
  // `isOverridden` tells apart two ways back to 0.3: setting that value leaves it true, ending the
  // override makes it false.
  const state = { brightness: 0.3, isKeptOn: false, isOverridden: false };
  device.use({ platform, isTablet: false });
  nativeCode.use(
    new PlayedNativeCode({
      '/ostrelo_plugin': {
        getScreenBrightness: () => state.brightness,
        isScreenKeptOn: () => state.isKeptOn,
        setScreenBrightness: ({ brightness }) => void Object.assign(state, { brightness, isOverridden: true }),
        setScreenKeepOn: ({ keepOn }) => void Object.assign(state, { isKeptOn: keepOn }),
        stopOverrideScreenBrightness: () => void Object.assign(state, { brightness: 0.3, isOverridden: false }),
        suppressAutomaticPassDetection: () => 4,
        endSuppressAutomaticPassDetection: () => null,
      },
    }),
  );
  return state;
}

// The played plugin gives the same answer on both platforms, so the differing event names show
// that the platform decides what is reported.
test.each([
  ['ios', 'success'],
  ['android', 'notAvailable'],
] as const)(
  'on %s the phone is bright while a barcode is shown, and as before afterwards',
  async (platform, result) => {
    const phone = playPhone(platform);
    const agent = recorder<MonitoringAgent>();
    monitoringAgent.use(agent);
    await appMonitoring().setup();
    const screen = await render(<BarcodeScreenSetup>Billet</BarcodeScreenSetup>);
    const isBright = () => phone.brightness === 1 && phone.isKeptOn;
    await expect.poll(isBright).toBe(true);
    expect(agent.calls.at(-1)![1]).toMatchObject({ name: `pass-detection-suppression-${result}` });

    // Sent without waiting in between, so steps pile up. Were they to overlap, the brightness of 1
    // set by the component could be saved as the passenger's own, and the next check would not
    // find 0.3.
    for (const state of ['inactive', 'paused', 'resumed'] as const) appLifecycle().add(state);
    appLifecycle().add('inactive');
    await expect.poll(() => [phone.brightness, phone.isKeptOn]).toEqual([0.3, false]);
    appLifecycle().add('resumed');
    await expect.poll(isBright).toBe(true);
    await screen.unmount();
    // iOS has the old brightness written back, which still counts as an override here; Android has
    // the override ended.
    await expect.poll(() => phone).toEqual({ brightness: 0.3, isKeptOn: false, isOverridden: platform === 'ios' });
  },
);

// The one flag covers staying on as well as brightness, hence `isKeptOn` is checked too.
test('a screen that leaves the brightness alone changes nothing', async () => {
  const phone = playPhone('ios');
  const screen = await render(<BarcodeScreenSetup autoUpdateBrightnessEnabled={false}>Billet</BarcodeScreenSetup>);
  await screen.unmount();
  expect(phone).toEqual({ brightness: 0.3, isKeptOn: false, isOverridden: false });
});

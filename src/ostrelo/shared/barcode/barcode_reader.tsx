/*
 * Scans the camera's film for a code again and again, and reads one from a photo on request.
 * `useCamera` opens the camera while the app is at the front and hands it over once its film is in
 * the video element; that starts the scan loop, and losing the camera ends it. Film and photos go
 * through the same decoder, and both end in `onScan`. Without a camera the loader stays, but
 * photos still work.
 */
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Loader } from '#/design_system/widgets/components/loader';
import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import { appLifecycle } from '#/platform/app_lifecycle';
import { BarcodeDecoder, pictureOfCentre, pictureOfFile } from '#/platform/barcode_decoder';
import { Camera, type Facing } from '#/platform/camera';
import css from './barcode_reader.module.css';

type FlashMode = 'off' | 'torch';

type Props = {
  /** Given again as long as the code stays in view. */
  onScan: (text: string) => void;
  flashMode?: FlashMode;
  /** Tells what the camera has taken over, and that the torch is off once the app has left the front. */
  onFlashModeChange?: (mode: FlashMode) => void;
  /** Whether the band over the picture moves. */
  isScanning?: boolean;
};

/**
 * Counted in milliseconds from the end of an attempt. A code held in view is thus told about once
 * a second, plus the time to decode it.
 */
const pauseAfterAttempt = 500;
const pauseAfterSuccess = 1000;

/** Reads the barcode that the passenger holds before the camera, or has a photo of. */
export function BarcodeReader({ onScan, flashMode = 'off', onFlashModeChange, isScanning = false }: Props) {
  const video = useRef<HTMLVideoElement>(null);
  const decoder = useRef<BarcodeDecoder>(undefined);
  const [facing, setFacing] = useState<Facing>('environment');
  const [cameraCount, setCameraCount] = useState(0);
  const camera = useCamera(facing, video, () => onFlashModeChange?.('off'));
  // Lets the loop call the latest `onScan` without restarting when the parent passes a new
  // function.
  const tell = useEffectEvent(onScan);

  // One decoder lasts from mounting to unmounting, through changes of camera and pauses.
  useEffect(() => {
    const own = new BarcodeDecoder();
    decoder.current = own;
    return () => own.close();
  }, []);

  useEffect(() => {
    if (!camera) return;
    void Camera.count().then(setCameraCount);
    let timer: ReturnType<typeof setTimeout>;
    let isOver = false;
    // Plans the next attempt only when the present one has ended, so a slow decode never overlaps
    // another.
    const scan = async () => {
      // The width is 0 until the video knows its picture; such a round counts as a failed attempt
      // and is tried again after 500 ms.
      const isShown = !!video.current?.videoWidth;
      const code = isShown ? await decoder.current!.decode(pictureOfCentre(video.current!)) : undefined;
      // The camera may have gone during the decode. `clearTimeout` has then run already, so
      // without this check a new timer would keep the loop alive.
      if (isOver) return;
      if (code !== undefined) tell(code);
      timer = setTimeout(scan, code === undefined ? pauseAfterAttempt : pauseAfterSuccess);
    };
    void scan();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [camera]);

  // Reports the mode only after the camera has taken it over; with no camera nothing is reported.
  const applyFlashMode = useEffectEvent(async (mode: FlashMode) => {
    if (!camera) return;
    await camera.setTorch(mode === 'torch');
    onFlashModeChange?.(mode);
  });
  // The mode last seen. Mounting with `off` therefore sends nothing, while a change from `off` to
  // `torch` calls `setTorch(true)`.
  const applied = useRef(flashMode);
  useEffect(() => {
    if (applied.current !== flashMode) void applyFlashMode(flashMode);
    applied.current = flashMode;
  }, [flashMode]);

  // Without a file, or without a code in it, `onScan` is not called.
  async function readPhoto(photo: File | undefined) {
    const code = photo && (await decoder.current!.decode(await pictureOfFile(photo)));
    if (code !== undefined) onScan(code);
  }

  return (
    <div className={css.reader}>
      <video ref={video} aria-label={i18n('barcodeReader_camera')} muted playsInline />
      {camera ? <div className={css.band} data-moving={isScanning} /> : <Loader />}
      <div className={css.buttons}>
        <label>
          <Icon name="NavigationAndAction/images" />
          <input
            type="file"
            accept="image/*"
            aria-label={i18n('barcodeReader_pickPicture')}
            onChange={({ target }) => void readPhoto(target.files?.[0])}
          />
        </label>
        {cameraCount > 1 && (
          <button
            type="button"
            aria-label={i18n('barcodeReader_switchCamera')}
            onClick={() => setFacing(facing === 'user' ? 'environment' : 'user')}
          >
            <Icon name="NavigationAndAction/refresh" />
          </button>
        )}
      </div>
    </div>
  );
}

/** The camera while the app is at the front; none as long as it starts, or when there is none to be had. */
function useCamera(facing: Facing, video: RefObject<HTMLVideoElement | null>, onPause: () => void) {
  const [camera, setCamera] = useState<Camera>();
  const [isAtFront, setAtFront] = useState(true);

  const hear = useEffectEvent((isResumed: boolean) => {
    setAtFront(isResumed);
    if (!isResumed) onPause();
  });
  // `inactive` is passed over, so the camera keeps running through it; any other state but
  // `resumed` counts as leaving the front.
  useEffect(() => appLifecycle().listen((state) => state !== 'inactive' && hear(state === 'resumed')), []);

  useEffect(() => {
    if (!isAtFront) return;
    let opened: Camera | undefined;
    let isOver = false;
    void Camera.open(facing).then(
      async (fresh) => {
        // The effect was cleaned up while the camera was opening, when `opened` was still empty,
        // so the camera has to be closed here or it would stay on.
        if (isOver) return fresh.close();
        opened = fresh;
        video.current!.srcObject = fresh.film;
        // A refused `play` is no reason to withhold the camera: the scan loop waits for a picture
        // by itself.
        await video.current!.play().catch(() => {});
        // The cleanup can also come during `play`; it has then closed this camera, which must not
        // be handed on.
        if (!isOver) setCamera(fresh);
      },
      () => {}, // a photo can still be read
    );
    // Runs before the next opening when `facing` changes. Clearing the state brings back the
    // loader and stops the scan loop.
    return () => {
      isOver = true;
      opened?.close();
      setCamera(undefined);
    };
  }, [facing, isAtFront, video]);

  return camera;
}

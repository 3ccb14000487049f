import { Lock } from './lock';

type Source = HTMLVideoElement | ImageBitmap;

/** Reads the barcodes of pictures in a worker, one picture at a time. */
export class BarcodeDecoder {
  readonly #worker = new Worker(new URL('./barcode_worker.ts', import.meta.url), { type: 'module' });
  readonly #lock = new Lock();

  /** The text of the code in a picture, if there is one. */
  decode(picture: ImageData): Promise<string | undefined> {
    return this.#lock.run(
      () =>
        new Promise((resolve, reject) => {
          this.#worker.onmessage = ({ data }) => (data.error ? reject(new Error(data.error)) : resolve(data.text));
          this.#worker.onerror = ({ message }) => reject(new Error(message));
          this.#worker.postMessage(picture, [picture.data.buffer]);
        }),
    );
  }

  close(): void {
    this.#worker.terminate();
  }
}

/** The square in the centre of what the camera shows, half as wide as its shorter side. */
export function pictureOfCentre(video: HTMLVideoElement): ImageData {
  const { videoWidth: width, videoHeight: height } = video;
  const side = Math.floor(Math.min(width, height) / 2);
  return cut(video, (width - side) / 2, (height - side) / 2, side, side);
}

/** A photo as a whole. */
export async function pictureOfFile(file: Blob): Promise<ImageData> {
  const photo = await createImageBitmap(file);
  return cut(photo, 0, 0, photo.width, photo.height);
}

function cut(source: Source, x: number, y: number, width: number, height: number): ImageData {
  const canvas = new OffscreenCanvas(width, height).getContext('2d', { willReadFrequently: true })!;
  canvas.drawImage(source, x, y, width, height, 0, 0, width, height);
  return canvas.getImageData(0, 0, width, height);
}

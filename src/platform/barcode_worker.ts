import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';
// Shipped with the app: by itself the library would fetch it from a public network.
import program from 'zxing-wasm/reader/zxing_reader.wasm?url';

const ready = prepareZXingModule({ overrides: { locateFile: () => program }, fireImmediately: true });

addEventListener('message', async ({ data: picture }: MessageEvent<ImageData>) => {
  try {
    await ready;
    const [code] = await readBarcodes(picture, { maxNumberOfSymbols: 1, tryHarder: false, tryInvert: false });
    postMessage({ text: code?.isValid ? code.text : undefined });
  } catch (error) {
    postMessage({ error: String(error) });
  }
});

import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { prepareZXingModule, writeBarcode } from 'zxing-wasm/writer';

const program = createRequire(import.meta.url).resolve('zxing-wasm/writer/zxing_writer.wasm');
let isReady = false;

/** An Aztec code, as tickets carry it: as a PNG and as its dots, a byte for each. */
export async function barcodeOf(text: string) {
  if (!isReady) {
    prepareZXingModule({ overrides: { wasmBinary: readFileSync(program).buffer as ArrayBuffer } });
    isReady = true;
  }
  const { image, symbol } = await writeBarcode(text, { format: 'Aztec', scale: 4 });
  if (!image) throw new Error(`No barcode can be drawn for "${text}".`);
  return { png: Buffer.from(await image.arrayBuffer()), dots: symbol };
}

import { prepareZXingModule, writeBarcode } from 'zxing-wasm/writer';
import program from 'zxing-wasm/writer/zxing_writer.wasm?url';

prepareZXingModule({ overrides: { locateFile: () => program } });

/** The film of a camera before which someone holds a QR code. */
export async function filmCode(text: string, width = 1280, height = 720): Promise<MediaStream> {
  const { image } = await writeBarcode(text, { format: 'QRCode', scale: 8 });
  const code = await createImageBitmap(image!);
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const drawing = canvas.getContext('2d')!;
  const draw = () => {
    drawing.fillStyle = '#ddd';
    drawing.fillRect(0, 0, width, height);
    drawing.drawImage(code, (width - code.width) / 2, (height - code.height) / 2);
  };
  draw();
  const film = canvas.captureStream(10);
  const timer = setInterval(() => (film.active ? draw() : clearInterval(timer)), 100);
  return film;
}

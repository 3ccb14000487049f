/**
 * Writes a PDF of one page by hand, with lines of text above a grid of grey pictures. The page is
 * first composed as drawing commands, then joined by the fixed objects and one object for each
 * picture, and at last numbered and indexed by byte position. References such as "4 0 R" are
 * written out as text, so the order of the objects must match them.
 */
interface Picture {
  readonly width: number;
  readonly height: number;
  /** A grey value for each dot. */
  readonly data: ArrayLike<number>;
}

const margin = 56;
const lineHeight = 20;

/** A page with lines of text and, below them, pictures. The fonts are those that every reader has. */
export function pdfOf(lines: readonly string[], pictures: readonly Picture[]): Buffer {
  // PDF counts upwards from the bottom edge, so the text starts at 842 - 56 = 786 and later rows
  // have smaller values.
  const textTop = 842 - margin;
  const perRow = pictures.length > 16 ? 8 : 4;
  // With four in a row each picture gets (595 - 112) / 4 = 120.75 points, of which 12 stay empty
  // as a gap.
  const space = (595 - 2 * margin) / perRow;
  const size = space - 12;
  // Parentheses enclose a string in PDF, so those within a line, and backslashes, need a backslash
  // before them.
  const text = lines.map((line) => `(${line.replace(/[\\()]/g, '\\$&')}) Tj T*`).join('\n');
  const top = textTop - lines.length * lineHeight - size;
  const drawn = pictures.map((_, index) => {
    const [x, y] = [margin + (index % perRow) * space, top - Math.floor(index / perRow) * space];
    return `q ${size} 0 0 ${size} ${x} ${y} cm /P${index} Do Q`;
  });
  const page = `BT /F 12 Tf ${lineHeight} TL ${margin} ${textTop} Td\n${text}\nET\n${drawn.join('\n')}`;
  // Five fixed objects come before the pictures, so picture 0 is object 6.
  const names = pictures.map((_, index) => `/P${index} ${index + 6} 0 R`).join(' ');
  return fileOf([
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F 5 0 R >> /XObject << ${names} >> >> >>`,
    streamOf('', Buffer.from(page, 'latin1')),
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
    ...pictures.map(({ width, height, data }) =>
      streamOf(
        `/Type /XObject /Subtype /Image /Width ${width} /Height ${height} /ColorSpace /DeviceGray /BitsPerComponent 8`,
        Buffer.from(data),
      ),
    ),
  ]);
}

const streamOf = (entries: string, data: Buffer) =>
  Buffer.concat([Buffer.from(`<< ${entries} /Length ${data.length} >>\nstream\n`), data, Buffer.from('\nendstream')]);

/** Objects are numbered from 1, and found again by where they start. */
function fileOf(objects: readonly (string | Buffer)[]): Buffer {
  const parts = [Buffer.from('%PDF-1.4\n')];
  let length = parts[0]!.length;
  const starts = objects.map((object, index) => {
    const part = Buffer.concat([Buffer.from(`${index + 1} 0 obj\n`), Buffer.from(object), Buffer.from('\nendobj\n')]);
    const start = length;
    parts.push(part);
    length += part.length;
    return `${String(start).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  // Readers expect entries of exactly 20 bytes, hence the padding and the space before each line
  // break. Entry 0 is the head of the free list, which makes the size one more than the number of
  // objects.
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${starts.join('')}`;
  return Buffer.concat([
    ...parts,
    Buffer.from(`${table}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${length}\n%%EOF\n`),
  ]);
}

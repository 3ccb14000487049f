/** Widths of letters in bold, as parts of the font size. */
const widths: Record<string, number> = {
  M: 0.9,
  W: 0.95,
  m: 0.9,
  w: 0.8,
  i: 0.28,
  l: 0.28,
  I: 0.3,
  j: 0.3,
  t: 0.36,
  f: 0.36,
  r: 0.42,
  ' ': 0.28,
  "'": 0.22,
  '-': 0.35,
  '1': 0.56,
};
const widthOf = (text: string) =>
  [...text].reduce((sum, letter) => sum + (widths[letter] ?? (/[A-ZÀ-Ý0-9]/.test(letter) ? 0.68 : 0.58)), 0);

/** Every way to break the words into lines. */
function breakLines([first = '', ...rest]: string[]): string[][] {
  const second = rest[0];
  if (second === undefined) return [[first]];
  return [
    ...breakLines(rest).map((lines) => [first, ...lines]),
    ...breakLines([`${first} ${second}`, ...rest.slice(1)]),
  ];
}

/**
 * A word mark on a rounded square of 48 × 48, its lines as large as they fit. In "currentColor" it is an outline that
 * takes the colour of the text around it.
 */
export function drawBadge(label: string, colour: string): string {
  const isOutline = colour === 'currentColor';
  const room = isOutline ? 39 : 42.5;
  const sizeOf = (lines: string[]) => Math.min(22, room / Math.max(...lines.map(widthOf)), 38 / (lines.length * 1.08));
  const lines = breakLines(label.split(' ')).reduce((best, lines) => (sizeOf(lines) > sizeOf(best) ? lines : best));
  const size = sizeOf(lines);
  const top = 24 - (lines.length - 1) * size * 0.54 + size * 0.35;
  const ground = isOutline
    ? '<rect x="1" y="1" width="46" height="46" rx="9" fill="none" stroke="currentColor" stroke-width="2"/>'
    : `<rect width="48" height="48" rx="9" fill="${colour}"/>`;
  const text = lines.map((line, index) => {
    const escaped = line.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
    return `<tspan x="24" y="${(top + index * size * 1.08).toFixed(1)}">${escaped}</tspan>`;
  });
  const fill = isOutline ? 'currentColor' : '#fff';
  return `${ground}<text text-anchor="middle" font-weight="800" font-size="${size.toFixed(1)}" fill="${fill}">${text.join('')}</text>`;
}

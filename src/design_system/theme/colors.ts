/** A colour that the backend sends as `RRGGBB` or `AARRGGBB`, with or without "#", written for CSS. */
export function colorFromHex(text: string | undefined): string | undefined {
  const [, alpha = '', color] = /^([\da-f]{2})?([\da-f]{6})$/i.exec(text?.replaceAll('#', '') ?? '') ?? [];
  return color && `#${color}${alpha}`;
}

/** Black or white, whichever can be read on that colour; nothing when it is none. */
export function colorOnBackground(text: string | undefined): 'black' | 'white' | undefined {
  const color = colorFromHex(text);
  if (!color) return;
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((at) => {
    const value = parseInt(color.slice(at, at + 2), 16) / 255;
    return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
  });
  // At this luminance both have a contrast of 4.5 to 1.
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue > 0.18 ? 'black' : 'white';
}

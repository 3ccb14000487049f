/**
 * Brings a typed text into the form of its field. What it makes of the beginning of a text is the beginning of what it
 * makes of the whole: so the caret stays where it was.
 */
export type Format = (text: string, isDeleting: boolean) => string;

export const without =
  (characters: RegExp): Format =>
  (text) =>
    text.replace(characters, '');

export const upperCase: Format = (text) => text.toUpperCase();

const placeholders: Record<string, RegExp> = { '#': /\d/, '?': /[01]/ };

/**
 * Puts digits into a pattern such as `##/##/####`, where `?` takes a 0 or a 1. What lies between them comes along with
 * the digit before, or, if that is `late`, with the digit after.
 */
export const mask = (pattern: string, late = false): Format => {
  const fixedAt = (at: number) => /^[^#?]*/.exec(pattern.slice(at))![0];
  return (text, isDeleting) => {
    let result = '';
    for (const character of text) {
      const fixed = fixedAt(result.length);
      const placeholder = placeholders[pattern[result.length + fixed.length] ?? '#'];
      if (placeholder!.test(character)) result += fixed + character;
    }
    return result && !late && !isDeleting ? result + fixedAt(result.length) : result;
  };
};

type Typed = { text: string; caret: number };
type Rules = { format?: Format | undefined; prefix?: string | undefined; maxLength?: number | undefined };

/** What the field holds after the text in it changed, and where the caret then stands. */
export function edit(before: string, typed: Typed, { format, prefix = '', maxLength = Infinity }: Rules): Typed {
  let { text, caret } = typed;
  // A whole number was pasted or filled in, with the part that stands before the field.
  if (prefix && text.startsWith(prefix) && text.length - before.length >= prefix.length) {
    text = text.slice(prefix.length);
    caret = Math.max(0, caret - prefix.length);
  }
  if (format) {
    const isDeleting = text.length < before.length;
    caret = format(text.slice(0, caret), isDeleting).length;
    text = format(text, isDeleting);
  }
  if (text.length <= maxLength) return { text, caret };
  // A full field takes no further character; of a text that is too long it takes the beginning.
  if (before.length >= maxLength && typed.text.length === before.length + 1)
    return { text: before, caret: typed.caret - 1 };
  return { text: text.slice(0, maxLength), caret: Math.min(caret, maxLength) };
}

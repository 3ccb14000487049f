import css from './highlighted_text.module.css';

/** A text in which one part stands out, where it holds that part. */
export function HighlightedText({ text, part }: { text: string; part: string }) {
  const at = part ? text.indexOf(part) : -1;
  if (at < 0) return text;
  return (
    <>
      {text.slice(0, at)}
      <strong className={css.part}>{part}</strong>
      {text.slice(at + part.length)}
    </>
  );
}

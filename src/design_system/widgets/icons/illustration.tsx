import css from './illustration.module.css';

const files = import.meta.glob<string>('./illustrations/*.svg', {
  eager: true,
  import: 'default',
  query: '?no-inline',
});
const fileOf = (name: string) => files[`./illustrations/${name}.svg`];

/** The picture of a moment, such as "empty_cart". A name without a picture gives that of an error. */
export function Illustration({ name }: { name: string }) {
  return (
    <svg className={css.illustration} viewBox="0 0 296 140" aria-hidden>
      <use href={`${fileOf(name) ?? fileOf('system_error')}#illustration`} />
    </svg>
  );
}

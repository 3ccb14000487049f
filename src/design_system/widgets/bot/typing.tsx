import css from './typing.module.css';

/** Three dots that swell one after the other while the other side is writing. */
export const Typing = () => (
  <span className={css.typing} aria-hidden>
    <i />
    <i />
    <i />
  </span>
);

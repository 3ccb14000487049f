import css from './apple_pay_button.module.css';

const name = 'Apple Pay';

/** Pays with the phone: submits the form around it. Dark on a light page, light on a dark one. */
export const ApplePayButton = () => (
  <button type="submit" className={css.button}>
    {name}
  </button>
);

/*
 * Draws a button with a translated lead-in before the wallet's name, and reports presses through
 * `onPress`; `type` only reaches the stylesheet, as `data-type`.
 */
import { i18n } from '#/i18n';
import css from './add_to_google_wallet_button.module.css';

type Props = { type: 'primary' | 'condensed'; onPress: () => void };

/** Wears the wallet's colours, not the app's, in both themes. */
export function AddToGoogleWalletButton({ type, onPress }: Props) {
  // The coloured shapes overlap and later ones cover earlier ones, so the order of the paths
  // decides which bands show.
  return (
    <button type="button" className={css.button} data-type={type} onClick={onPress}>
      <svg viewBox="0 0 32 26" aria-hidden>
        <path fill="#34a853" d="M4 0h24a4 4 0 0 1 4 4v8H0V4a4 4 0 0 1 4-4Z" />
        <path fill="#fbbc04" d="M4 4h24a4 4 0 0 1 4 4v8H0V8a4 4 0 0 1 4-4Z" />
        <path fill="#ea4335" d="M4 8h24a4 4 0 0 1 4 4v8H0v-8a4 4 0 0 1 4-4Z" />
        <path fill="#4285f4" d="M0 13q8 7 17 5l15-4v8a4 4 0 0 1-4 4H4a4 4 0 0 1-4-4Z" />
      </svg>
      <span>
        {i18n('add_to')} <b>Google Wallet</b>
      </span>
    </button>
  );
}

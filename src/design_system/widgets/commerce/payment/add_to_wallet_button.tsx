import { i18n } from '#/i18n';
import { BadgeButton } from './badge_button';

/** Keeps a ticket or a card in the phone's own wallet. */
export const AddToWalletButton = ({ onPress }: { onPress: () => void }) => (
  <BadgeButton picture={<Wallet />} line={i18n('add_to_wallet')} name={i18n('apple_wallet')} onPress={onPress} />
);

const Wallet = () => (
  <svg width="2rem" height="1.5rem" viewBox="0 0 32 24" aria-hidden>
    <rect width="32" height="24" rx="4" fill="#e5e5ef" />
    <path fill="#60acf2" d="M2 6a3 3 0 0 1 3-3h22a3 3 0 0 1 3 3v2H2Z" />
    <path fill="#f1c83c" d="M2 7h28v3H2Z" />
    <path fill="#6bdb64" d="M2 10h28v3H2Z" />
    <path fill="#ff5072" d="M2 13h28v3H2Z" />
    <path fill="#e5e5ef" d="M0 14h10q2 0 3 2 1 1 3 1t3-1q1-2 3-2h10v6a4 4 0 0 1-4 4H4a4 4 0 0 1-4-4Z" />
  </svg>
);

import { i18n } from '#/i18n';
import { AddToWalletButton } from './add_to_wallet_button';
import { ConditionDescription } from './condition_description';
import { DownloadStoreButton } from './download_store_button';
import { PaymentConditions } from './payment_conditions';

const nothing = () => {};

export const Reassurance = () => (
  <PaymentConditions
    description={i18n('paymentSecured_description')}
    lessDetails={i18n('paymentSecured_less_details')}
    fullDetails={i18n('paymentSecured_full_details')}
  />
);
export const Condition = () => (
  <ConditionDescription
    title="Tarif Pallisto Adulte"
    subtitle="2de classe"
    price="1 249,00 €"
    description="Billet échangeable et remboursable avec une retenue de 15 € à partir de 7 jours avant le départ."
  />
);
export const ConditionWithoutPrice = () => (
  <ConditionDescription title="Ticket 1 heure" description="Valable sur tout le réseau dès la première validation." />
);
export const Badges = () => (
  <div style={{ display: 'flex', flexWrap: 'wrap', gap: 16 }}>
    <AddToWalletButton onPress={nothing} />
    <DownloadStoreButton store="appleAppStore" onPress={nothing} />
    <DownloadStoreButton store="googlePlayStore" onPress={nothing} />
    <DownloadStoreButton store="appGallery" onPress={nothing} />
  </div>
);

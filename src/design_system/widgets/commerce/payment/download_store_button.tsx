import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import { BadgeButton } from './badge_button';

const stores = { appleAppStore: 'App Store', googlePlayStore: 'Google Play', appGallery: 'AppGallery' };

type Props = { store: keyof typeof stores; onPress: () => void };

/** Leads to an app in a store. */
export const DownloadStoreButton = ({ store, onPress }: Props) => (
  <BadgeButton
    picture={<Icon name="NavigationAndAction/import" />}
    line={i18n(`storeBadge_${store}`)}
    name={stores[store]}
    onPress={onPress}
  />
);

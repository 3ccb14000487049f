import { Icon } from '#/design_system/widgets/icons/icon';
import { currentLocale } from '#/i18n';
import { BadgeButton } from './badge_button';
import badges from './store_badges.json';

type Props = { store: keyof typeof badges; onPress: () => void };

/** Leads to an app in a store. */
export function DownloadStoreButton({ store, onPress }: Props) {
  const { name, en, ...lines }: Record<string, string> = badges[store];
  return (
    <BadgeButton
      picture={<Icon name="NavigationAndAction/import" />}
      line={lines[currentLocale()] ?? en!}
      name={name!}
      onPress={onPress}
    />
  );
}

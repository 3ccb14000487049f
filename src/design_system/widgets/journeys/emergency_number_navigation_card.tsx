import { Icon } from '#/design_system/widgets/icons/icon';
import { NavigationCard } from '#/design_system/widgets/shapes/navigation_card';
import { i18n } from '#/i18n';
import css from './emergency_number_navigation_card.module.css';

/** Leads to the number to call or write to when someone is in danger. */
export const EmergencyNumberNavigationCard = ({ onPress }: { onPress: () => void }) => (
  <NavigationCard
    title={i18n('emergencyNumber_title')}
    subtitles={[i18n('emergencyNumber_subtitle')]}
    leading={
      <span className={css.picture}>
        <Icon name="Communication/emergency_call" size={40} />
      </span>
    }
    onPress={onPress}
  />
);

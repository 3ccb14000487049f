import { Icon } from '#/design_system/widgets/icons/icon';
import { LinkCard } from './link_card';

export const Invitation = () => (
  <LinkCard
    title="Alerte prix"
    text="Soyez prévenu dès que le prix de ce trajet baisse."
    linkLabel="Créer une alerte"
    picture={<Icon name="Divers/tip_full" size={64} />}
    onPress={() => {}}
  />
);

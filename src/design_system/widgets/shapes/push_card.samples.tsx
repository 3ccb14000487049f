import { Icon } from '#/design_system/widgets/icons/icon';
import { PushCard } from './push_card';

export const Service = () => (
  <PushCard
    title="Voyagez avec votre vélo"
    subtitle="Réservez sa place à bord dès 10 €."
    buttonLabel="Réserver"
    picture={<Icon name="Typology/bike_circle" size={64} />}
    onPress={() => {}}
    onClose={() => {}}
  />
);

import { Icon } from '#/design_system/widgets/icons/icon';
import { Card } from '#/design_system/widgets/shapes/card';
import { i18n } from '#/i18n';
import css from './eco_card.module.css';

/** How much carbon dioxide a journey emits, in kilograms. */
export const EcoCard = ({ carbonFootprint }: { carbonFootprint: number | string }) => (
  <Card tone="ecology">
    <p className={css.emission}>
      <Icon name="Divers/co2" size={48} />
      <span>{i18n('itinerary_co2_emission', carbonFootprint)}</span>
    </p>
  </Card>
);

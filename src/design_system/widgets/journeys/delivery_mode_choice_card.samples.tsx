import { DeliveryModeChoiceCard } from './delivery_mode_choice_card';
import { delivery, eTicket } from './sample_trips';

export const SeveralModes = () => (
  <DeliveryModeChoiceCard item={delivery} selected={eTicket} onInfoPress={() => {}} onChangePress={() => {}} />
);
export const OneMode = () => (
  <DeliveryModeChoiceCard
    item={delivery.rebuild({ hasMultipleDeliveryModes: false, warnings: [] })}
    selected={eTicket}
    onChangePress={() => {}}
  />
);

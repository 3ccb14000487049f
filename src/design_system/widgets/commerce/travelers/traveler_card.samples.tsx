import { useState } from 'react';
import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { IdentitySummary } from './identity_summary';
import { TravelerCard } from './traveler_card';

const nothing = () => {};
const marie = {
  title: 'Marie-Charlotte de La Rochefoucauld',
  initials: 'ML',
  labels: [{ text: 'Carte Pallisto Adulte' }, { text: 'Programme de fidélité' }],
};

export const Traveler = () => <TravelerCard {...marie} onPress={nothing} />;
export const Plain = () => <TravelerCard {...marie} index={1} on="surface" />;
export const ToFill = () => <TravelerCard title="Voyageur 3" state={{ kind: 'unComplete' }} onPress={nothing} />;
export const Wrong = () => (
  <TravelerCard
    {...marie}
    index={2}
    state={{ kind: 'error', errorMessage: 'Votre carte Pallisto expire avant le voyage' }}
    onPress={nothing}
  />
);
export const Bike = () => <TravelerCard title="1 Vélo non démonté" type="bike" onPress={nothing} />;
export const Selectable = () => {
  const [isSelected, select] = useState(true);
  return (
    <TravelerCard
      {...marie}
      selection={{ isSelected, onSelect: select }}
      footer={<LinkButton action={nothing}>Ajouter une carte de réduction</LinkButton>}
    />
  );
};
export const Identities = () => (
  <div style={{ display: 'flex', flexWrap: 'wrap', gap: 16 }}>
    <IdentitySummary fullName="Marie-Charlotte de La Rochefoucauld" initials="ML" subtitle="Adulte, 26-59 ans" />
    <IdentitySummary fullName="Jean Durand" initials="JD" />
    <IdentitySummary fullName="Filou" type="pet" />
  </div>
);

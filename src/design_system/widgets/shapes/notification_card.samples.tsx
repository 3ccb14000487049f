import { useState } from 'react';
import { NotificationCard } from './notification_card';

const text = 'Votre train pour Lyon part avec 10 minutes de retard, de la voie 3.';

export const Browsing = () => (
  <>
    <NotificationCard topic="travel" title="Retard" text={text} date="Il y a 3 h" isUnread onPress={() => {}} />
    <NotificationCard topic="promo" text="Des billets dès 19 €" date="Hier" isUnread={false} onPress={() => {}} />
  </>
);

export const Selecting = () => {
  const [selected, setSelected] = useState(true);
  return (
    <NotificationCard
      topic="tips"
      title="Astuce"
      text={text}
      date="Il y a 3 h"
      isUnread
      selected={selected}
      onSelect={setSelected}
      onPress={() => {}}
    />
  );
};

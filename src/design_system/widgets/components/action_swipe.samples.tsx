import { useState } from 'react';
import { ActionSwipe } from './action_swipe';

const row = { padding: 16, background: 'var(--surface)' };

export function OneAction() {
  const [names, setNames] = useState(['Alice', 'Bruno', 'Chloé']);
  return (
    <ul style={{ display: 'grid', gap: 8 }}>
      {names.map((name) => (
        <li key={name}>
          <ActionSwipe onDelete={() => setNames(names.filter((other) => other !== name))}>
            <p style={row}>{name}</p>
          </ActionSwipe>
        </li>
      ))}
    </ul>
  );
}

export function TwoActions() {
  const [isRead, setRead] = useState(false);
  return (
    <ActionSwipe onRead={() => setRead(true)} onDelete={() => {}}>
      <p style={row}>{isRead ? 'Lu' : 'Non lu'} : votre train est à l’heure.</p>
    </ActionSwipe>
  );
}

import { useState } from 'react';
import { DayChoice } from './day_choice';
import { WeeklyChoice } from './weekly_choice';

const nothing = () => {};
const days = [
  { label: 'sam. 9 mai', spoken: 'Samedi 9 mai', price: '74 €' },
  { label: 'dim. 10 mai', spoken: 'Dimanche 10 mai', price: '1 045 €' },
  { label: 'lun. 11 mai', spoken: 'Lundi 11 mai', price: '45 €' },
  { label: 'mar. 12 mai', spoken: 'Mardi 12 mai', price: '19 €' },
  { label: 'mer. 13 mai', spoken: 'Mercredi 13 mai' },
  { label: 'jeu. 14 mai', spoken: 'Jeudi 14 mai', price: '39 €' },
  { label: 'ven. 15 mai', spoken: 'Vendredi 15 mai', price: '85 €' },
];

export const Week = () => <WeeklyChoice days={days} selected={3} onSelect={nothing} onReselect={nothing} />;
export const WithoutPrices = () => {
  const [chosen, choose] = useState(['M']);
  return (
    <div style={{ display: 'flex', flexWrap: 'wrap', gap: 16 }}>
      {['L', 'M', 'J'].map((label) => (
        <DayChoice
          key={label}
          label={label}
          isSelected={chosen.includes(label)}
          onPress={() => choose(chosen.includes(label) ? chosen.filter((day) => day !== label) : [...chosen, label])}
        />
      ))}
    </div>
  );
};

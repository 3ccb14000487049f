import { useLayoutEffect, useRef, useState } from 'react';
import { Spoken } from '#/design_system/widgets/components/spoken';
import { ScrollRow } from '#/design_system/widgets/navigation/scroll_row';
import { i18n } from '#/i18n';
import { DayChoice } from './day_choice';
import css from './weekly_choice.module.css';

type Day = {
  label: string;
  /** The whole date, for screen readers. */
  spoken?: string | undefined;
  price?: string | undefined;
};

type Props = {
  days: readonly Day[];
  /** The place of the day in the list. */
  selected: number | undefined;
  onSelect: (index: number) => void;
  /** Runs when the day is tapped that is selected already, if it has a price. */
  onReselect: (index: number) => void;
};

/** The days around a journey with their lowest prices. The tapped one is selected at once. */
export function WeeklyChoice({ days, selected, onSelect, onReselect }: Props) {
  const row = useRef<HTMLDivElement>(null);
  const [chosen, choose] = useState(selected);
  const [given, setGiven] = useState(selected);
  if (given !== selected) {
    setGiven(selected);
    choose(selected);
  }
  const day = chosen === undefined ? undefined : days[chosen];

  // The selected day comes into view with the one before it, clear of the fading edge.
  useLayoutEffect(() => {
    const first = row.current!.querySelector('[aria-pressed="true"]')?.previousElementSibling as HTMLElement | null;
    if (first) row.current!.parentElement!.scrollTo({ left: first.offsetLeft - 24, behavior: 'instant' });
  }, []);

  function press(index: number) {
    if (index !== chosen) {
      choose(index);
      onSelect(index);
    } else if (days[index]!.price) onReselect(index);
  }

  return (
    <>
      <ScrollRow>
        <div ref={row} className={css.days}>
          {days.map((day, index) => (
            <DayChoice key={index} {...day} isSelected={index === chosen} onPress={() => press(index)} />
          ))}
        </div>
      </ScrollRow>
      <div role="status">{day && <Spoken as={speak(day)}>{null}</Spoken>}</div>
    </>
  );
}

const speak = ({ label, spoken = label, price }: Day) =>
  [
    i18n('shopResultScreen_weeklyChoice_results_accessibility', spoken),
    price && i18n('shopResultScreen_weeklyChoice_price_accessibility', price),
    i18n('selected'),
  ]
    .filter(Boolean)
    .join(', ');

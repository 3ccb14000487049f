import {
  type KeyboardEvent,
  type ReactNode,
  type SyntheticEvent,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { addDays, addMonths, type Day, dayFormat, weekday, weeksOf } from './days';
import css from './range_calendar.module.css';

type Props = {
  start: Day;
  end?: Day | undefined;
  first: Day;
  last: Day;
  today: Day;
  /** The end of the range that a tap sets. */
  editing: 'start' | 'end';
  onSelect: (day: Day) => void;
  /** What screen readers add to the days at the ends. */
  startLabel: string;
  endLabel: string;
  /** Stays above the days together with the names of the weekdays. */
  header?: ReactNode;
};

const steps: Record<string, (day: Day) => Day> = {
  ArrowLeft: (day) => addDays(day, -1),
  ArrowRight: (day) => addDays(day, 1),
  ArrowUp: (day) => addDays(day, -7),
  ArrowDown: (day) => addDays(day, 7),
  Home: (day) => addDays(day, -weekday(day)),
  End: (day) => addDays(day, 6 - weekday(day)),
  PageUp: (day) => addDays(day, -28),
  PageDown: (day) => addDays(day, 28),
};

/** Months under each other, with the days from `start` to `end` joined by a band. */
export function RangeCalendar({
  first,
  last,
  today,
  start,
  end,
  editing,
  onSelect,
  startLabel,
  endLabel,
  header,
}: Props) {
  const root = useRef<HTMLDivElement>(null);
  const edited = (editing === 'end' && end) || start;
  // The one day that the Tab key reaches: the last that had the focus since `editing` changed, else the edited one.
  const [visited, setVisited] = useState({ editing, day: edited });
  const focused = visited.editing === editing ? visited.day : edited;
  const from = editing === 'end' ? start : first;
  const to = editing === 'start' && end ? end : last;

  const showEdited = useEffectEvent(() => {
    const [head, month] = [root.current!.firstElementChild!, monthOf(root.current!, edited)];
    if (month) scrollUnder(head, month);
  });
  useEffect(() => showEdited(), [editing]);

  const dayOf = ({ target }: SyntheticEvent) => (target as Element).closest<HTMLElement>('[data-day]')?.dataset.day;

  function select(event: SyntheticEvent) {
    const day = dayOf(event);
    if (!day || day < from || day > to) return;
    navigator.vibrate?.(10);
    onSelect(day);
  }

  function move(event: KeyboardEvent) {
    const day = dayOf(event);
    const next = day && steps[event.key]?.(day);
    if (!next) return;
    event.preventDefault();
    root.current!.querySelector<HTMLElement>(`[data-day="${next}"]`)?.focus();
  }

  function visit(event: SyntheticEvent) {
    const day = dayOf(event);
    if (day) setVisited({ editing, day });
  }

  const weekdayName = dayFormat({ weekday: 'short' });
  const monthName = dayFormat({ month: 'long', year: 'numeric' });
  const dayName = dayFormat({ dateStyle: 'full' });
  const months: Day[] = [];
  for (let month = addMonths(first, 0); month <= last; month = addMonths(month, 1)) months.push(month);

  return (
    <div ref={root} className={css.calendar} onClick={select} onKeyDown={move} onFocus={visit}>
      <div className={css.head}>
        {header}
        <div className={css.weekdays} aria-hidden>
          {Array.from({ length: 7 }, (_, index) => (
            <span key={index}>{weekdayName(addDays('2024-01-01', index)).replace('.', '')}</span>
          ))}
        </div>
      </div>
      {months.map((month) => {
        // Cut to the month, so that the others are not drawn anew.
        const next = addMonths(month, 1);
        const isInRange = start < next && (end ?? start) >= month;
        const cut = (day: Day) => (day < month ? month : day > next ? next : day);
        return (
          <Month
            key={month}
            title={monthName(month)}
            start={isInRange ? start : undefined}
            end={isInRange ? end : undefined}
            from={cut(from)}
            until={cut(addDays(to, 1))}
            focused={focused >= month && focused < next ? focused : undefined}
            {...{ month, next, dayName, today, startLabel, endLabel }}
          />
        );
      })}
    </div>
  );
}

const monthOf = (calendar: Element, day: Day) => calendar.querySelector(`[data-month="${day.slice(0, 7)}"]`);

/** Scrolls at once, and nothing but the scroller that the calendar lies in. */
function scrollUnder(head: Element, month: Element) {
  let scroller = head.parentElement!;
  while (scroller.parentElement && !/auto|scroll/.test(getComputedStyle(scroller).overflowY)) {
    scroller = scroller.parentElement;
  }
  const top = scroller.getBoundingClientRect().top + parseFloat(getComputedStyle(head).top) + head.clientHeight;
  scroller.scrollBy({ top: month.getBoundingClientRect().top - top, behavior: 'instant' });
}

type MonthProps = {
  month: Day;
  next: Day;
  title: string;
  dayName: (day: Day) => string;
  today: Day;
  start: Day | undefined;
  startLabel: string;
  end: Day | undefined;
  endLabel: string;
  /** The days that can be chosen; the second is the first that can't be any more. */
  from: Day;
  until: Day;
  focused: Day | undefined;
};

function Month({
  month,
  next,
  title,
  dayName,
  today,
  start,
  startLabel,
  end,
  endLabel,
  from,
  until,
  focused,
}: MonthProps) {
  const place = (day: Day) => {
    if (!start || !end || start === end || day < start || day > end) return undefined;
    return day === start ? 'start' : day === end ? 'end' : 'inside';
  };
  const spoken = (day: Day) =>
    [dayName(day), day === start && startLabel, day === end && endLabel].filter(Boolean).join(', ');

  return (
    <table role="grid" className={css.month} data-month={month.slice(0, 7)} aria-label={title}>
      <caption aria-hidden>{title}</caption>
      <tbody>
        {weeksOf(month).map((week) => (
          <tr key={week[0]}>
            {week.map((day) =>
              day < month || day >= next ? (
                <td key={day} />
              ) : (
                <td key={day} aria-selected={day === start || day === end} data-range={place(day)}>
                  <button
                    type="button"
                    data-day={day}
                    tabIndex={day === focused ? 0 : -1}
                    aria-disabled={day < from || day >= until}
                    aria-current={day === today ? 'date' : undefined}
                    aria-label={spoken(day)}
                  >
                    {Number(day.slice(8))}
                  </button>
                </td>
              ),
            )}
          </tr>
        ))}
      </tbody>
    </table>
  );
}

import type { ReactNode } from 'react';
import { Checkbox } from '#/design_system/widgets/forms/choices/checkbox';
import { Card } from '#/design_system/widgets/shapes/card';
import { TravelerSummary, type TravelerSummaryProps } from './traveler_summary';
import css from './traveler_card.module.css';

type Props = TravelerSummaryProps & {
  /** Leads to the person's details. */
  onPress?: (() => void) | undefined;
  /** Lets the person be chosen instead. */
  selection?: { isSelected: boolean; onSelect: (isSelected: boolean) => void } | undefined;
  /** What the card lies on. */
  on?: 'background' | 'surface';
  /** Stands under a line, such as an offer for a discount card. */
  footer?: ReactNode;
};

/** A traveller to look at, to choose or to change. */
export function TravelerCard({ onPress, selection, on = 'background', footer, ...traveler }: Props) {
  const isWrong = traveler.state?.kind === 'error' && (onPress || selection);
  const summary = <TravelerSummary {...traveler} />;
  const card = { on, footer, tone: isWrong ? 'alert' : undefined } as const;
  return selection ? (
    <Card
      {...card}
      header={
        <div className={css.choice}>
          <Checkbox row checked={selection.isSelected} onChange={selection.onSelect}>
            {summary}
          </Checkbox>
        </div>
      }
    />
  ) : (
    <Card {...card} onPress={onPress} leads={onPress && 'on'}>
      {summary}
    </Card>
  );
}

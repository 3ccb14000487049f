import type { ReactNode } from 'react';
import { Spoken } from '#/design_system/widgets/components/spoken';
import { AvatarSummary } from '#/design_system/widgets/shapes/avatar_summary';
import { i18n } from '#/i18n';
import type { TravelerFare } from '#/sdk_model/offers/fares_and_fare_conditions';
import { Avatar, type AvatarType } from './avatar';
import css from './traveler_summary.module.css';

/** Whether what must be known of a person is there, is still to be entered, or is missing. */
export type TravelerSummaryState = { kind: 'complete' } | { kind: 'unComplete' | 'error'; errorMessage?: string };

/** One thing known of a person, such as a discount card. */
export type TravelerSummaryLabel = {
  text: string;
  /** What screen readers say in place of the text. */
  spoken?: string | undefined;
  /** Stands out even while the rest is incomplete. */
  isValid?: boolean;
};

export type TravelerSummaryProps = {
  title: string;
  /** What screen readers say in place of the title. */
  spokenTitle?: string | undefined;
  /** Without them the person is not known yet. */
  initials?: string | undefined;
  labels?: readonly TravelerSummaryLabel[];
  /** The place among the travellers, from 0. */
  index?: number;
  type?: AvatarType | undefined;
  state?: TravelerSummaryState | undefined;
  /** Stands at the end, such as a price. */
  trailing?: ReactNode;
};

const complete: TravelerSummaryState = { kind: 'complete' };

/** A person, a pet or a bike that travels, and what is known of them. */
export function TravelerSummary({
  title,
  initials,
  labels = [],
  index = 0,
  state = complete,
  ...more
}: TravelerSummaryProps) {
  const { spokenTitle, type, trailing } = more;
  const isNeutral = !initials || type === 'pet' || type === 'disabled';
  return (
    <div className={css.traveler} data-state={state.kind} data-known={!!initials}>
      <AvatarSummary
        avatar={<Avatar type={type} initials={initials} colorOf={isNeutral ? undefined : index} />}
        title={spokenTitle ? <Spoken as={spokenTitle}>{title}</Spoken> : title}
      >
        {labels.map(({ text, spoken = text, isValid = false }, index) => (
          <span key={index} className={css.label} data-valid={isValid}>
            {spoken === text ? text : <Spoken as={spoken}>{text}</Spoken>}
          </span>
        ))}
        {state.kind !== 'complete' && (
          <span className={css.problem}>{state.errorMessage ?? problems[state.kind]()}</span>
        )}
      </AvatarSummary>
      {trailing}
    </div>
  );
}

const problems = {
  unComplete: () => i18n('cardProfil_informationToFill'),
  error: () => i18n('cardProfil_missingInformation'),
};

const types: Record<string, AvatarType> = { PET: 'pet', BIKE: 'bike' };

/** What the fare of a traveller puts into a summary: `<TravelerSummary {...travelerOfFare(fare)} />` */
export const travelerOfFare = (fare: TravelerFare) => ({
  title: fare.travelerDescription ?? '',
  initials: fare.travelerInitials,
  type: types[fare.travelerIcon],
  labels: fare.subtitles.map((text) => ({ text })),
});

import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Button } from '#/design_system/widgets/forms/button';
import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { Card } from '#/design_system/widgets/shapes/card';
import { InfoMessage } from '#/design_system/widgets/shapes/info_message';
import { infoMessageTypeOf } from '#/design_system/widgets/shapes/message_type';
import { i18n } from '#/i18n';
import { cardProgressLabel, validatedOn, validityFromTo } from '#/i18n/formatter';
import type { MeaMini } from '#/sdk_model/common/message_blocks';
import css from './ticket_card.module.css';

type Period = { start: Temporal.ZonedDateTime; end: Temporal.ZonedDateTime };

/** The last time that a ticket was validated. */
type Validation = Period & {
  /** How often one can still change, and validate again. */
  connections: number;
  validations: number;
  /** Shows the ticket to inspectors. */
  onShow?: (() => void) | undefined;
  onEnd: () => void;
};

type Props = {
  title: string;
  cityName: string;
  count: number;
  /** Without one the tickets are still to be validated. */
  validation?: Validation;
  validity?: Period | undefined;
  logo?: ReactNode;
  messages?: readonly MeaMini[];
  onValidate: () => void;
  onSeeTerms: () => void;
};

/** Tickets of a city's network: several look like a stack. */
export function TicketCard({ title, cityName, count, validation, validity, logo, messages = [], ...actions }: Props) {
  const remaining = useSecondsUntil(validation?.end, validation?.onEnd);
  const isRunning = remaining > 0;
  const layers = Math.min(Math.max(count, 1), 3) - 1;
  const canValidate = validation ? isRunning && validation.connections + validation.validations > 0 : true;
  return (
    <article className={css.stack} data-layers={layers}>
      {Array.from({ length: layers }, (_, index) => (
        <div key={index} className={css.layer} style={{ '--layer': layers - index }} />
      ))}
      <div className={css.card}>
        <Card>
          <div className={css.infos}>
            <div>
              <b>{title}</b>
              <span>{cityName}</span>
              {validity && <span>{validityFromTo(validity.start, validity.end)}</span>}
              {validation && <span>{validatedOn(validation.start)}</span>}
            </div>
            {validation ? logo && <div className={css.logo}>{logo}</div> : <Count of={count} />}
          </div>
          {messages.map(({ severity, description }, index) => (
            <InfoMessage key={index} type={infoMessageTypeOf(severity)}>
              {description}
            </InfoMessage>
          ))}
          <div className={css.actions}>
            {isRunning && (
              <Button icon="Payment/ebillet" action={validation!.onShow}>
                {i18n('ticketCardShowLabel')}
              </Button>
            )}
            {canValidate && (
              <Button kind="secondary" action={actions.onValidate}>
                {validation ? i18n('ticketCardButtonReValidateLabel') : i18n('ticketCardButtonValidateLabel')}
              </Button>
            )}
            <LinkButton action={actions.onSeeTerms}>{i18n('ticketCardSeeTerms')}</LinkButton>
          </div>
          {isRunning && <Progress remaining={remaining} of={validation!} />}
        </Card>
      </div>
    </article>
  );
}

/** The number that the text sets in bold stands out. */
function Count({ of }: { of: number }) {
  const [before, number, after] = i18n('remainingMD', of).split('**');
  return (
    <p className={css.count}>
      {before}
      <strong>{number}</strong>
      {after}
    </p>
  );
}

function Progress({ remaining, of: { start, end } }: { remaining: number; of: Period }) {
  const total = start.until(end).total('seconds');
  return (
    <p className={css.progress} style={{ '--done': `${100 * (1 - remaining / total)}%` }}>
      {/* Large text needs more than one line. */}
      {cardProgressLabel(remaining).replaceAll('\u00a0', ' ')}
    </p>
  );
}

/** The seconds until that time, counted down. */
function useSecondsUntil(time: Temporal.ZonedDateTime | undefined, onEnd: (() => void) | undefined): number {
  const end = time?.epochMilliseconds ?? 0;
  const [now, setNow] = useState(Date.now);
  const finish = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    if (end <= Date.now()) return;
    const timer = setInterval(() => {
      setNow(Date.now());
      if (end > Date.now()) return;
      clearInterval(timer);
      finish();
    }, 1000);
    return () => clearInterval(timer);
  }, [end]);

  return Math.max(0, (end - now) / 1000);
}

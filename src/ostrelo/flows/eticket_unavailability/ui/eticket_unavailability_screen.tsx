/*
 * Lays out an explanation handed over by the route: the message, then the paragraphs as an ordered
 * list, then a box whose type follows the severity.
 */
import { Page } from '#/design_system/widgets/navigation/page';
import { InfoMessage } from '#/design_system/widgets/shapes/info_message';
import { infoMessageTypeOf } from '#/design_system/widgets/shapes/message_type';
import type { ETicketUnavailabilityExplanation } from '#/sdk_model/cart_options/cart_item_delivery_mode_eticket_unavailability';
import css from './eticket_unavailability_screen.module.css';

/** Why an offer brings no ticket to the phone. */
export default function ETicketUnavailabilityScreen({
  explanation,
}: {
  /**
   * All four parts are read without a fallback, so they must be there; empty paragraphs just give
   * an empty list.
   */
  explanation: ETicketUnavailabilityExplanation;
}) {
  const { title, message, paragraphs, mea } = explanation;
  return (
    <Page title={title}>
      <div className={css.page}>
        <p className={css.message}>{message}</p>
        <ol>
          {paragraphs.map(({ text }, index) => (
            <li key={index}>{text}</li>
          ))}
        </ol>
        <InfoMessage type={infoMessageTypeOf(mea.severity)}>{mea.description}</InfoMessage>
      </div>
    </Page>
  );
}

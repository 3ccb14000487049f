import { TooltipBubble } from '#/design_system/widgets/components/tooltip_bubble';
import { i18n } from '#/i18n';
import css from './nothing_found.module.css';

type Props = {
  text: string;
  /** The text can still be sent as a question, with the button above. */
  canBeAsked?: boolean;
};

export const NothingFound = ({ text, canBeAsked = false }: Props) =>
  canBeAsked ? (
    <TooltipBubble position="bottom-right" text={i18n('searchTutorialLaunchMessage')} />
  ) : (
    <section className={css.nothing}>
      <h2>{i18n('search_no_results_title', text)}</h2>
      <p>{i18n('search_no_results_body')}</p>
    </section>
  );

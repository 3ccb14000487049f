/*
 * Draws a hint card from the tutorial's main label and example labels, with a button to dismiss
 * it. It keeps no state: the button calls onClose, and whether the card goes away is up to the
 * caller.
 */
import { Spoken } from '#/design_system/widgets/components/spoken';
import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import type { AutocompleteTutorial } from '#/sdk_model/places/autocomplete_request_and_results';
import css from './tutorial_card.module.css';

/** Examples of what one can type. */
export function TutorialCard({ tutorial, onClose }: { tutorial: AutocompleteTutorial; onClose: () => void }) {
  const { mainLabel, examples } = tutorial;
  // One sentence for the whole text block: a main label "A" with examples "b" and "c" gives "A, b,
  // c", and without examples the main label stands alone.
  const spoken = [mainLabel, ...examples.map(({ accessibilityLabel }) => accessibilityLabel)].join(', ');
  return (
    <section className={css.card}>
      <Icon name="Divers/tip" size={48} />
      <div className={css.text}>
        <Spoken as={spoken}>
          <span className={css.title}>{mainLabel}</span>
          <span className={css.examples}>
            {examples.map(({ label }) => (
              <span key={label}>{label}</span>
            ))}
          </span>
        </Spoken>
      </div>
      <button type="button" aria-label={i18n('searchTutorial_suggestionCloseButton')} onClick={onClose}>
        <Icon name="NavigationAndAction/remove_input" />
      </button>
    </section>
  );
}

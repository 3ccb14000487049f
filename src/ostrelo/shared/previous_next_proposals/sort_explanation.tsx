import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { Page } from '#/design_system/widgets/navigation/page';
import { modal, type Page as RouterPage } from '#/platform/router/page';
import { useRouter } from '#/platform/router/view';
import type {
  ProposalsExplanation,
  ProposalsSortExplanation,
} from '#/sdk_model/itinerary_results/proposals_sort_explanation';
import css from './sort_explanation.module.css';

/** Tells by what the proposals are sorted, and leads to the reasons. */
export function SortExplanation({ of: { message, clickableMessage, explanation } }: { of: ProposalsSortExplanation }) {
  const router = useRouter();
  return (
    <p className={css.sorted}>
      {message}{' '}
      <LinkButton inline action={() => void router.push(ExplanationSheet(explanation))}>
        {clickableMessage}
      </LinkButton>
    </p>
  );
}

const ExplanationSheet: RouterPage<ProposalsExplanation> = modal(async () => ({ default: Explanation }), { open: 0.5 });

const Explanation = ({ title, sections }: ProposalsExplanation) => (
  <Page title={title}>
    {sections.map(({ subtitle, paragraphs }, index) => (
      <section key={index} className={css.section}>
        <h2>{subtitle}</h2>
        {paragraphs.map(({ text, endParagraphBulletElements: points }, place) => (
          <div key={place}>
            <p>{text}</p>
            {points.length > 0 && (
              <ul>
                {points.map((point, number) => (
                  <li key={number}>{point}</li>
                ))}
              </ul>
            )}
          </div>
        ))}
      </section>
    ))}
  </Page>
);

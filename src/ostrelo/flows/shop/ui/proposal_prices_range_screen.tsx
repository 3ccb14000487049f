/*
 * Draws the price ranges that the route hands over, without loading anything. The wording comes as
 * an optional block beside the prices, so the table also works without it: the title falls back to
 * another field, the feedback to translated words, and the section on the lowest price is left
 * out. The question at the end keeps its answer in the component.
 */
import { useState } from 'react';
import { Chip } from '#/design_system/widgets/forms/choices/chip';
import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { TransporterLogo } from '#/design_system/widgets/journeys/transporter_logo';
import { Page } from '#/design_system/widgets/navigation/page';
import { Card } from '#/design_system/widgets/shapes/card';
import { tryLaunchUrl } from '#/design_system/widgets/utils/try_launch_url';
import { i18n } from '#/i18n';
import { useRouter } from '#/platform/router/view';
import type { Price, PricesRange, PricesRangeDetails } from '#/sdk_model/itinerary_results/prices_range';
import css from './proposal_prices_range_screen.module.css';

/** What a journey costs at least and at most, with each carrier. */
export default function ProposalPricesRangeScreen({ pricesRange }: { pricesRange: PricesRange }) {
  const router = useRouter();
  // `texts` may be undefined, hence the optional chaining below. The places, the action title and
  // the rows of the table do not depend on it.
  const { origin, destination, actionTitle, pricesRangeDetails: texts } = pricesRange;
  // The title becomes actionTitle when there are no texts. Within the last section `texts` is
  // known to exist, so its link and labels are read there without a fallback.
  return (
    <Page title={texts?.title ?? actionTitle} closeLabel={texts?.linkLabel}>
      <div className={css.page}>
        <p>{texts?.description}</p>
        <p className={css.journey}>
          {origin}
          <br />
          {destination}
        </p>
        <p className={css.note}>{texts?.informationFirst}</p>
        <PriceTable of={pricesRange} />
        <p className={css.note}>{texts?.informationSecond}</p>
        {texts && (
          <section className={css.lowest}>
            <h2>{texts.lowestPriceLabel}</h2>
            <p>{texts.lowestPriceDescription}</p>
            <LinkButton external action={() => void tryLaunchUrl(texts.lowestPriceLink, router)}>
              {texts.lowestPriceLinkText}
            </LinkButton>
          </section>
        )}
        <Feedback texts={texts} />
      </div>
    </Page>
  );
}

/**
 * Gives one row to each item, with the cells in the order of the header: carrier, minimum,
 * maximum. An item without a transporter keeps an empty first cell, so its prices stay under the
 * right headings. Rows are keyed by position, as items carry no id here and are not sorted.
 */
const PriceTable = ({ of: { pricesRangeItems, pricesRangeDetails: texts } }: { of: PricesRange }) => (
  <Card>
    <div className={css.scroller}>
      <table className={css.prices}>
        <thead>
          <tr>
            <th scope="col">{texts?.providedBy}</th>
            <th scope="col">{texts?.minimum}</th>
            <th scope="col">{texts?.maximum}</th>
          </tr>
        </thead>
        <tbody>
          {pricesRangeItems.map(({ transporter, priceMin, priceMax }, index) => (
            <tr key={index}>
              <th scope="row">{transporter && <TransporterLogo transporter={transporter} />}</th>
              <PriceCell price={priceMin} />
              <PriceCell price={priceMax} />
            </tr>
          ))}
        </tbody>
      </table>
    </div>
  </Card>
);

/**
 * priceLabel wins and is set in bold; label is the plain text for a price that has none. With "12
 * €" and "Free" the cell shows a bold "12 €"; with just "Free" it shows that.
 */
const PriceCell = ({ price: { priceLabel, label } }: { price: Price }) => (
  <td>{priceLabel ? <b>{priceLabel}</b> : label}</td>
);

/** The answer stays here: it only thanks. */
function Feedback({ texts }: { texts: PricesRangeDetails | undefined }) {
  // Lives as long as this component, so the question is asked again when the page is opened
  // another time.
  const [isGiven, setGiven] = useState(false);
  // Both chips run this same function: it notes that there was an answer, not which one.
  const give = () => setGiven(true);
  // The status element is there from the start, though empty, because screen readers announce a
  // change inside a live region they already know. Creating it together with the thanks could
  // leave them unread. Once an answer is given the chips go, so it cannot be given twice.
  return (
    <Card>
      <div className={css.feedback}>
        <h2>{texts?.feedbackLabel}</h2>
        <div role="status">{isGiven && (texts?.feedbackThanks ?? i18n('thanks'))}</div>
        {!isGiven && (
          <div className={css.answers}>
            <Chip size="large" on="surface" icon="NavigationAndAction/remove_full" action={give}>
              {texts?.feedbackNo ?? i18n('no')}
            </Chip>
            <Chip size="large" on="surface" icon="NavigationAndAction/valid_full" action={give}>
              {texts?.feedbackYes ?? i18n('yes')}
            </Chip>
          </div>
        )}
      </div>
    </Card>
  );
}

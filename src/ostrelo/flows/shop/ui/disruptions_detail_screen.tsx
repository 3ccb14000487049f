/*
 * Lists the causes it is given, one block for each, with no state and no request of its own.
 */
import { findIcon } from '#/design_system/widgets/icons/catalogue';
import { Icon } from '#/design_system/widgets/icons/icon';
import { DisruptionsList } from '#/design_system/widgets/journeys/disruptions_list';
import { Page } from '#/design_system/widgets/navigation/page';
import { i18n } from '#/i18n';
import type { ItineraryDisruptions } from '#/sdk_model/itinerary_results/itinerary_proposal';
import css from './disruptions_detail_screen.module.css';

/** Why the trains of a journey are disrupted. */
export default function DisruptionsDetailScreen({ disruptions: { causes } }: { disruptions: ItineraryDisruptions }) {
  // The position serves as key because a cause has no id here and the list is not reordered. The
  // icon and the reasons may be missing: two reasons "a" and "b" become "a, b", while an empty
  // list gets no paragraph. The subtitle receives the number of causes.
  return (
    <Page title={i18n('disruptions_detailTitle')}>
      <DisruptionsList title={i18n('disruptions_detailSubtitle', causes.length)}>
        {causes.map(({ icon, trainLabel, disruptionReasons }, index) => (
          <div key={index} className={css.cause}>
            {icon && <Icon name={findIcon(icon)} />}
            <div>
              <h3>{trainLabel}</h3>
              {disruptionReasons.length > 0 && <p>{disruptionReasons.join(', ')}</p>}
            </div>
          </div>
        ))}
      </DisruptionsList>
    </Page>
  );
}

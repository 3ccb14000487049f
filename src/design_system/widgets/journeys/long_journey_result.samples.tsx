import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { LongJourneyResult } from './long_journey_result';
import { proposals } from './sample_trips';

const actions = { onDisruptionsPress() {}, onPress() {}, onStatusPress() {} };
const [direct, disturbed, full] = proposals;

export const Cheapest = () => <LongJourneyResult proposal={direct!} isCheapest {...actions} />;
export const LateWithChange = () => <LongJourneyResult proposal={disturbed!} {...actions} />;
export const SoldOut = () => (
  <LongJourneyResult
    proposal={full!}
    suggestion={
      <LinkButton action={() => {}} icon="NavigationAndAction/alert_notification">
        M’alerter
      </LinkButton>
    }
    {...actions}
  />
);

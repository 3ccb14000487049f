import { JourneySummary } from './journey_summary';
import { summaryOfProposal } from './journey_values';
import { proposals } from './sample_trips';

export const Direct = () => <JourneySummary {...summaryOfProposal(proposals[0]!)} />;
export const LateWithChange = () => (
  <JourneySummary {...summaryOfProposal(proposals[1]!)} alternativeLabel="Autre itinéraire" />
);
export const Plain = () => (
  <JourneySummary
    date="mar. 12 mai"
    departure={{ time: '18:35', station: 'Rennes' }}
    arrival={{ time: '20:04', station: 'Paris Montparnasse' }}
    transportersLabel="Grande Vitesse 8072"
    hasDivider={false}
  />
);

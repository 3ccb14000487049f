import { EcoCard } from './eco_card';
import { EmergencyNumberNavigationCard } from './emergency_number_navigation_card';
import { LineLabel } from './line_label';
import { trip } from './sample_trips';
import { ServiceInfo } from './service_info';
import { TicketOD } from './ticket_od';
import { TripRoute } from './trip_route';
import { WayInfo } from './way_info';

export const CarbonDioxide = () => <EcoCard carbonFootprint="1,4" />;
export const EmergencyNumber = () => <EmergencyNumberNavigationCard onPress={() => {}} />;
export const LineOnItsColour = () => <LineLabel color="FF7E2E">T3a</LineLabel>;
export const Platform = () => <WayInfo type="Voie" label="12A" />;
export const RoundTrip = () => <TripRoute isRoundTrip label="Aller-retour" />;
export const Service = () => <ServiceInfo {...trip.onBoardServices[0]!} />;
export const OriginAndDestination = () => <TicketOD isRoundTrip origin="Rennes" destination="Saint-Brieuc" />;

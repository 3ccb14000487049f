import { DisruptionsList } from './disruptions_list';

export const TwoMessages = () => (
  <DisruptionsList title="Informations VELK Voyageurs (2)">
    <p>Des travaux ont lieu entre Laval et Le Mans.</p>
    <p>Le train de 18:35 part de la voie 5.</p>
  </DisruptionsList>
);

import { Icon } from '#/design_system/widgets/icons/icon';
import { AvatarSummary } from './avatar_summary';

export const Driver = () => (
  <AvatarSummary avatar={<Icon name="Typology/avatar_circle" size={48} />} title="Camille">
    <span>Berline grise</span>
    <span>AB-123-CD</span>
  </AvatarSummary>
);

import { AvatarSummary } from '#/design_system/widgets/shapes/avatar_summary';
import { Avatar, type AvatarType } from './avatar';

type Props = {
  fullName?: string | undefined;
  initials?: string | undefined;
  subtitle?: string | undefined;
  type?: AvatarType | undefined;
};

/** Who somebody is, in the colour that they have everywhere. */
export const IdentitySummary = ({ fullName, initials, subtitle, type }: Props) => (
  <AvatarSummary avatar={<Avatar type={type} initials={initials} colorOf={fullName} />} title={fullName ?? ''}>
    {subtitle}
  </AvatarSummary>
);

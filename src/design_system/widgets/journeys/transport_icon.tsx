import { findIcon } from '#/design_system/widgets/icons/catalogue';
import { Icon, type IconName } from '#/design_system/widgets/icons/icon';
import type { ShortItineraryIcon } from '#/sdk_model/itinerary_results/short_itinerary_icon';
import { LineLabel } from './line_label';
import { inlineLogo, lineSign, modeIcon } from './transport_pictures';

const pictures: Readonly<Record<string, (icon: ShortItineraryIcon) => IconName | undefined>> = {
  MODE: ({ name = '' }) => modeIcon(name),
  LINE: ({ path = '' }) => lineSign(path),
  DS_ICON: ({ iconId }) => (iconId?.iconGroup === 'Supplier' ? inlineLogo(iconId.iconName) : findIcon(iconId)),
};

/** One icon of a journey: a means of transport, a line, a transporter's logo or a badge drawn from its values. */
export function TransportIcon({ icon }: { icon: ShortItineraryIcon }) {
  const { iconSource, iconId, generate, label } = icon;
  const picture = pictures[iconSource]?.(icon);
  if (picture) return <Icon name={picture} size={iconId?.iconGroup === 'Supplier' ? 32 : 24} label={label} />;
  if (!generate || iconSource in pictures) return null;
  return (
    <LineLabel color={generate.color} textColor={generate.textColor} radius={generate.radius}>
      {generate.label}
    </LineLabel>
  );
}

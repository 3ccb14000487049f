import { Icon } from '#/design_system/widgets/icons/icon';
import type { Transporter } from '#/sdk_model/trips/ticket_consultation';
import { inlineLogo } from './transport_pictures';

/** Who runs a train: the logo in the colour of the text around it, or the name. */
export function TransporterLogo({ transporter }: { transporter: Transporter }) {
  const { logo = '', description, semanticDescription = description } = transporter;
  const name = inlineLogo(logo);
  return name ? <Icon name={name} size={32} label={semanticDescription} /> : description;
}

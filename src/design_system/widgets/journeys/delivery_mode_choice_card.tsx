import { Spoken } from '#/design_system/widgets/components/spoken';
import { TooltipButton } from '#/design_system/widgets/components/tooltip_button';
import { ArrowLink } from '#/design_system/widgets/forms/arrow_link';
import { Icon } from '#/design_system/widgets/icons/icon';
import { deliveryModePicture } from '#/design_system/widgets/icons/pictures';
import { Card } from '#/design_system/widgets/shapes/card';
import { InfoMessage } from '#/design_system/widgets/shapes/info_message';
import { Separator } from '#/design_system/widgets/shapes/separator';
import { i18n } from '#/i18n';
import type { CartItemDeliveryMode, DeliveryModeDescriptor } from '#/sdk_model/cart_options/delivery_modes';
import css from './delivery_mode_choice_card.module.css';

type Props = {
  item: CartItemDeliveryMode;
  selected: DeliveryModeDescriptor;
  /** Explains the ways of delivery. */
  onInfoPress?: () => void;
  onChangePress: () => void;
};

/** How the tickets of one article are delivered; leads to the other ways where there are some. */
export function DeliveryModeChoiceCard({ item, selected, onInfoPress, onChangePress }: Props) {
  const { cardTitle, hasMultipleDeliveryModes, multipleGroupDeliveryMode: group, warnings } = item;
  const { icon, label } = group ?? selected;
  const picture = deliveryModePicture(icon.toUpperCase());
  const mode = (
    <span className={css.mode}>
      {picture && <Icon name={picture} size={40} />}
      {group || !hasMultipleDeliveryModes ? (
        label
      ) : (
        <Spoken as={`${i18n('selectedDeliveryMode_srLabel')} : ${label}`}>{label}</Spoken>
      )}
    </span>
  );
  return (
    <Card>
      <div className={css.title}>
        <b>{cardTitle}</b>
        {onInfoPress && <TooltipButton onOpen={onInfoPress} />}
      </div>
      <Separator />
      {group || hasMultipleDeliveryModes ? <ArrowLink action={onChangePress}>{mode}</ArrowLink> : mode}
      {warnings.map(({ description }, index) => (
        <InfoMessage key={index} type="warning">
          {description}
        </InfoMessage>
      ))}
    </Card>
  );
}

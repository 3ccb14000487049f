import { Spoken } from '#/design_system/widgets/components/spoken';
import { findIcon } from '#/design_system/widgets/icons/catalogue';
import { Icon } from '#/design_system/widgets/icons/icon';
import { Message } from '#/design_system/widgets/shapes/message';
import { messageOf } from '#/design_system/widgets/shapes/message_content';
import { Separator } from '#/design_system/widgets/shapes/separator';
import { tryLaunchUrl } from '#/design_system/widgets/utils/try_launch_url';
import { useRouter } from '#/platform/router/view';
import type { Composition } from '#/sdk_model/traffic/composition';
import { TrainComposition } from './train_composition';
import css from './vehicle_composition_details.module.css';

/** How a train is made up, where it stands at the platform, and what it offers on board. */
export function VehicleCompositionDetails({ composition }: { composition: Composition }) {
  const router = useRouter();
  const { positionInformation, onBoardServices, vehiclesCompositionLabel: label } = composition;
  return (
    <>
      <div className={css.details}>
        <TrainComposition composition={composition} />
        {positionInformation && (
          <Message {...messageOf(positionInformation, (address) => void tryLaunchUrl(address, router))} />
        )}
        {onBoardServices && (
          <p className={css.services}>
            {onBoardServices.label}
            {onBoardServices.services.map(({ icon, accessibilityLabel }, index) => {
              const name = findIcon(icon);
              return name && <Icon key={index} name={name} label={accessibilityLabel} />;
            })}
          </p>
        )}
        {label && (
          <p className={css.note}>
            <Spoken as={label.replaceAll('\n', ';')}>{label}</Spoken>
          </p>
        )}
      </div>
      <Separator kind="section" />
    </>
  );
}

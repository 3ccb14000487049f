import { Message } from '#/design_system/widgets/shapes/message';
import { messageOf } from '#/design_system/widgets/shapes/message_content';
import { tryLaunchUrl } from '#/design_system/widgets/utils/try_launch_url';
import { useRouter } from '#/platform/router/view';
import type { InitialInsuranceWarning } from '#/sdk_model/after_sale/exchange_finalisation_result';
import type { MeaMaxi } from '#/sdk_model/common/message_blocks';

/** A message of the backend's whose link leads out of the app. */
export function MeaMessage({ message }: { message: MeaMaxi }) {
  const router = useRouter();
  return <Message {...messageOf(message, (address) => void tryLaunchUrl(address, router))} />;
}

/** Reminds of an insurance that goes on after an exchange or a refund. */
export function MeaInsurance({ warning }: { warning: InitialInsuranceWarning }) {
  const { meaTitle, meaDescription, linkLabel, linkUrl } = warning;
  const router = useRouter();
  const link = { label: linkLabel, action: () => void tryLaunchUrl(linkUrl, router) };
  return <Message type="warning" title={meaTitle} text={meaDescription} link={link} />;
}

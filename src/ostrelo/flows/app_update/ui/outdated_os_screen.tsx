/*
 * Tells the passenger that the system of the iPhone or iPad is too old for the app, and offers the
 * web site as the only choice.
 */
import { tryLaunchUrl } from '#/design_system/widgets/utils/try_launch_url';
import { i18n } from '#/i18n';
import { useRouter } from '#/platform/router/view';
import { Gate } from './gate';

/**
 * Without the flag the iPhone texts are shown.
 */
export default function OutdatedOsScreen({ isiPad = false }: { isiPad?: boolean }) {
  const router = useRouter();
  return (
    <Gate
      message={i18n(isiPad ? 'iOSiPadUpdateTitle' : 'iOSUpdateTitle')}
      details={i18n(isiPad ? 'iOSiPadUpdateDetail' : 'iOSUpdateDetail')}
      choices={{ website: i18n('iOSUpdateGoToMobileSite') }}
      onChoose={() => void tryLaunchUrl(import.meta.env.VITE_WEBSITE, router)}
    />
  );
}

/*
 * Shows testers the current backend address and a switch for the frame counter. The address is
 * copied into local state and read again after the edit sheet closes with true; the switch reads
 * and writes the shared overlay, so it is right even when the page is opened anew.
 */
import { useState } from 'react';
import { ToggleCard } from '#/design_system/widgets/forms/choices/toggle';
import { NavigationCard } from '#/design_system/widgets/shapes/navigation_card';
import { useRouter } from '#/platform/router/view';
import { useCubit } from '#/platform/state-react';
import { appEnvironmentService } from '#/sdk/app_environment_service';
import { EditApi } from './developer_menu_pages';
import { profilingOverlay } from './profiling_overlay';
import texts from './ui/developer_texts.json';
import css from './developer_tools.module.css';

/** The part of the account's page that is there for testers only. */
export function DeveloperTools() {
  const router = useRouter();
  const isProfiling = useCubit(profilingOverlay());
  const [address, setAddress] = useState(appEnvironmentService().serverUrl);
  // Stands below the hooks, which React needs to run in the same order on each render.
  if (!appEnvironmentService().isHorsProdOrDevMode) return null;

  async function editAddress() {
    if (await router.push(EditApi())) setAddress(appEnvironmentService().serverUrl);
  }

  return (
    <section className={css.tools}>
      <h2>{texts.title}</h2>
      <NavigationCard title={texts.address} subtitles={[address]} onPress={() => void editAddress()} />
      <ToggleCard
        title={texts.profiling}
        subtitle={texts.overlay}
        checked={isProfiling}
        onChange={(isShown) => profilingOverlay().show(isShown)}
      />
    </section>
  );
}

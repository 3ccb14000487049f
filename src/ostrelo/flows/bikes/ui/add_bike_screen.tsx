/*
 * Shows two tabs, one for unfolded and one for folded bikes, and answers the route with the
 * passenger's new wish. The selected tab is the sole state; it decides the content, the link at
 * the end and whether there is a footer. The footer's button pops the opposite of wishBike, so
 * with a bike already taken (true) it answers false and bears the cancel label.
 */
import { useState } from 'react';
import { Button } from '#/design_system/widgets/forms/button';
import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { findIcon } from '#/design_system/widgets/icons/catalogue';
import { Page } from '#/design_system/widgets/navigation/page';
import { TabPanel, Tabs } from '#/design_system/widgets/navigation/tabs';
import { tryLaunchUrl } from '#/design_system/widgets/utils/try_launch_url';
import { i18n } from '#/i18n';
import { useRouter } from '#/platform/router/view';
import type { BikePanel } from '#/sdk_model/itinerary_request/bike_panel_informations';
import type { BikeArgs } from '../bikes_pages';
import { Conveyers } from './conveyers';
import { FoldedBikes } from './folded_bikes';
import css from './add_bike_screen.module.css';

/** How bikes travel, and what that costs. Only those that aren't folded have to be announced. */
export default function AddBikeScreen({ bikePanelInformations, wishBike }: BikeArgs) {
  const router = useRouter();
  const { foldedBikeTypePanel: folded, unfoldedBikeTypePanel: unfolded } = bikePanelInformations;
  // The keys serve as the ids of the tabs and as the type of the state, so a renamed key has to
  // change in the tabs and the comparisons too.
  const panels = { unfolded: unfolded.bikePanel, folded: folded.bikePanel };
  const [tab, setTab] = useState<keyof typeof panels>('unfolded');
  // Read from the selected panel on each render, so the link follows the tab.
  const { moreInformationsLink: link } = panels[tab];

  return (
    <Page
      title={i18n('addBike_title')}
      pinned={
        <Tabs
          label={i18n('addBike_title')}
          tabs={[tabOf('unfolded', panels.unfolded), tabOf('folded', panels.folded)]}
          selected={tab}
          onSelect={setTab}
        />
      }
      footer={
        tab === 'unfolded' && (
          <Button kind={wishBike ? 'secondary' : 'primary'} action={() => void router.pop(!wishBike)}>
            {wishBike ? unfolded.cancelLabel : unfolded.validateLabel}
          </Button>
        )
      }
    >
      <TabPanel tab={tab}>
        <div className={css.panel}>
          {tab === 'unfolded' ? (
            <>
              <p>{unfolded.title}</p>
              <Conveyers conveyers={unfolded.conveyers} />
            </>
          ) : (
            <FoldedBikes types={folded.foldedBikeTypes} />
          )}
          <LinkButton external spoken={link.semanticsTitle} action={() => void tryLaunchUrl(link.url, router)}>
            {link.title}
          </LinkButton>
        </div>
      </TabPanel>
    </Page>
  );
}

/**
 * The icon key is left out altogether when findIcon gives no name, rather than being set to
 * undefined.
 */
function tabOf<Id extends string>(id: Id, { icon, title }: BikePanel) {
  const name = findIcon(icon);
  return { id, title, ...(name && { icon: name }) };
}

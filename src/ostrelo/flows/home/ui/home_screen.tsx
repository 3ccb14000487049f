/*
 * Puts the search on the home page ahead of all that loads slowly. The greeting and the launcher
 * render at once, while the picture and the content are chunks of their own whose import waits for
 * an idle moment. The launcher leads to the autocomplete, its microphone to the bot.
 */
import { lazy, Suspense } from 'react';
import { SearchLauncher } from '#/design_system/widgets/forms/inputs/search_launcher';
import { Page } from '#/design_system/widgets/navigation/page';
import { i18n } from '#/i18n';
import { botPilot } from '#/ostrelo/flows/bot/bot_pilot';
import { whenIdle } from '#/platform/idle';
import { useRouter } from '#/platform/router/view';
import { homePilot } from '../home_pilot';
import css from './home_screen.module.css';

// The first thing to be there is the search.
const HomePicture = lazy(() => whenIdle().then(() => import('./home_picture')));
/**
 * Kept apart from the picture, so that either can appear as soon as its own chunk is there.
 */
const HomeContent = lazy(() => whenIdle().then(() => import('./home_content')));

export default function HomeScreen() {
  return (
    <div className={css.home}>
      <Page title={i18n('navigation_home')} header={<Welcome />} isFilled>
        <div className={css.content}>
          <Suspense>
            <HomeContent />
          </Suspense>
        </div>
      </Page>
    </div>
  );
}

/**
 * The picture suspends within its own boundary, which keeps the launcher below it usable in the
 * meantime.
 */
function Welcome() {
  const router = useRouter();
  return (
    <div className={css.welcome}>
      <div className={css.picture}>
        <Suspense>
          <HomePicture />
        </Suspense>
      </div>
      <p>
        {i18n('home_hello')} <span aria-hidden>{i18n('home_waveEmoji')}</span>
      </p>
      <h2>{i18n('home_title')}</h2>
      <SearchLauncher
        placeholder={i18n('home_searchField')}
        onPress={() => homePilot.search(router)}
        action={{ icon: 'Communication/micro', label: i18n('bot_open_srLabel'), run: () => botPilot.showBot(router) }}
      />
    </div>
  );
}

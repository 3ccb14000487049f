import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Icon } from '#/design_system/widgets/icons/icon';
import { currentLocale } from '#/i18n';
import { Picture } from './picture';
import css from './youtube_player.module.css';

export type YoutubePlayerHandle = { toggleFullScreen: () => void };

type Props = {
  /** Of the video's page. */
  address: string;
  title: string;
  /** Lets the owner show the video on the whole screen. */
  ref?: Ref<YoutubePlayerHandle>;
};

/** A video of the service, fetched once somebody wants to see it. */
export function YoutubePlayer({ address, title, ref }: Props) {
  const [isPlaying, setPlaying] = useState(false);
  const box = useRef<HTMLDivElement>(null);
  const id = videoIdOf(address);
  const language = currentLocale();
  const settings = new URLSearchParams({ autoplay: '1', cc_lang_pref: language, hl: language });

  useImperativeHandle(ref, () => ({
    toggleFullScreen() {
      if (document.fullscreenElement) return void document.exitFullscreen();
      setPlaying(true);
      void showWhole(box.current!);
    },
  }));

  return (
    <div ref={box} className={css.player}>
      {isPlaying && id ? (
        <iframe
          src={`https://www.youtube-nocookie.com/embed/${id}?${settings}`}
          title={title}
          allow="autoplay; encrypted-media; fullscreen; picture-in-picture"
        />
      ) : (
        <button type="button" aria-label={title} disabled={!id} onClick={() => setPlaying(true)}>
          <Picture address={id && `https://i.ytimg.com/vi/${id}/hqdefault.jpg`} />
          <span className={css.play}>
            <Icon name="NavigationAndAction/video" size={32} />
          </span>
        </button>
      )}
    </div>
  );
}

/** Phones that don't offer it to a page give a playing video the whole screen by themselves. */
async function showWhole(box: HTMLElement) {
  const { orientation } = screen as { orientation?: { lock?: (side: string) => Promise<void> } };
  try {
    await box.requestFullscreen();
    await orientation?.lock?.('landscape');
  } catch {}
}

/** The video that an address names, in any of the forms in which the service gives them out. */
export function videoIdOf(address: string): string | undefined {
  if (!URL.canParse(address)) return undefined;
  const { hostname, pathname, searchParams } = new URL(address);
  if (!/(^|\.)(youtu\.be|youtube(-nocookie)?\.com)$/.test(hostname)) return undefined;
  const id = searchParams.get('v') ?? pathname.split('/').at(-1)!;
  return /^[\w-]{11}$/.test(id) ? id : undefined;
}

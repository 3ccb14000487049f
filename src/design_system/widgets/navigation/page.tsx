import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { useStatusBar } from '#/design_system/theme/status_bar';
import { LoaderBar } from '#/design_system/widgets/components/loader_bar';
import { Spoken } from '#/design_system/widgets/components/spoken';
import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import { useWaysOut } from '#/platform/router/view';
import { PullToRefresh } from './pull_to_refresh';
import css from './page.module.css';

type Props = {
  title: string;
  /** What screen readers say in place of the title. */
  spokenTitle?: string | undefined;
  /** A second line under the title. */
  subtitle?: string | undefined;
  /** The first page of a tab: its title is large until one scrolls. */
  isRoot?: boolean;
  hasBack?: boolean;
  /** Names the way out, such as "cancel"; outside of a sheet it takes the place of the arrow back. */
  closeLabel?: string | undefined;
  /** Runs in place of closing. */
  onClose?: (() => void) | undefined;
  /** Shows that the page is being filled. */
  loading?: boolean;
  /** Buttons at the end of the bar. */
  actions?: ReactNode;
  /** Scrolls away under the bar, which shows the title from then on. */
  header?: ReactNode;
  /** Stays under the bar. */
  pinned?: ReactNode;
  /** Ends the content: at the lower edge, or after what is longer than the page. */
  end?: ReactNode;
  /** Stays at the lower edge. */
  footer?: ReactNode;
  /** Has the content reach all edges. */
  isFilled?: boolean;
  onRefresh?: (() => Promise<void>) | undefined;
  children?: ReactNode;
};

/** What every screen stands in, whether it fills the view or lies in a sheet. The ways out come by themselves. */
export function Page({
  title,
  spokenTitle = title,
  subtitle,
  isRoot = false,
  hasBack = true,
  closeLabel,
  onClose,
  loading = false,
  actions,
  header,
  pinned,
  end,
  footer,
  isFilled = false,
  onRefresh,
  children,
}: Props) {
  const bar = useRef<HTMLElement>(null);
  useStatusBar(bar);
  const { back, close } = useWaysOut();
  const leave = onClose ?? close ?? (closeLabel === undefined ? undefined : back);

  // A long title takes several lines; what stays under the bar has to know.
  useLayoutEffect(() => {
    const element = bar.current!;
    const observer = new ResizeObserver(() =>
      element.parentElement!.style.setProperty('--bar', `${element.offsetHeight}px`),
    );
    observer.observe(element);
    return () => observer.disconnect();
  }, []);

  return (
    <main className={css.page} data-root={isRoot} data-collapses={header !== undefined}>
      {onRefresh && <PullToRefresh onRefresh={onRefresh} />}
      <header ref={bar} className={css.bar}>
        {hasBack && back && leave !== back && (
          <button type="button" className={css.back} aria-label={i18n('accessibility_back_button')} onClick={back}>
            <Icon name="NavigationAndAction/back" />
          </button>
        )}
        <div className={css.title}>
          <h1 tabIndex={-1}>{spokenTitle === title ? title : <Spoken as={spokenTitle}>{title}</Spoken>}</h1>
          {subtitle && <p>{subtitle}</p>}
        </div>
        {actions}
        {leave && (
          <button type="button" className={css.close} onClick={leave}>
            {closeLabel ?? i18n('close')}
          </button>
        )}
        {loading && (
          <div className={css.loading}>
            <LoaderBar loading />
          </div>
        )}
      </header>
      {header && <div className={css.header}>{header}</div>}
      {pinned && <div className={css.pinned}>{pinned}</div>}
      <div className={css.content} data-filled={isFilled}>
        {children}
        {end && <div className={css.end}>{end}</div>}
      </div>
      {footer && <footer className={css.footer}>{footer}</footer>}
    </main>
  );
}

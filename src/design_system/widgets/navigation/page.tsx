import type { ReactNode } from 'react';
import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import { useWaysOut } from '#/platform/router/view';
import { PullToRefresh } from './pull_to_refresh';
import css from './page.module.css';

type Props = {
  title: string;
  /** Scrolls away under the bar, which then shows the title. */
  header?: ReactNode;
  /** Stays under the bar. */
  pinned?: ReactNode;
  /** Stays at the lower edge. */
  footer?: ReactNode;
  onRefresh?: (() => Promise<void>) | undefined;
  children: ReactNode;
};

/** What every screen stands in, whether it fills the view or lies in a sheet. The ways out come by themselves. */
export function Page({ title, header, pinned, footer, onRefresh, children }: Props) {
  const { back, close } = useWaysOut();
  return (
    <main className={css.page}>
      {onRefresh && <PullToRefresh onRefresh={onRefresh} />}
      <div className={css.bar} data-collapses={header !== undefined}>
        {back && (
          <button type="button" aria-label={i18n('accessibility_back_button')} onClick={back}>
            <Icon name="NavigationAndAction/back" />
          </button>
        )}
        <h1 tabIndex={-1}>{title}</h1>
        {close && (
          <button type="button" aria-label={i18n('close')} onClick={close}>
            <Icon name="Native/close_ios" />
          </button>
        )}
      </div>
      {header && <div className={css.header}>{header}</div>}
      {pinned && <div className={css.pinned}>{pinned}</div>}
      <div className={css.content}>{children}</div>
      {footer && <footer className={css.footer}>{footer}</footer>}
    </main>
  );
}

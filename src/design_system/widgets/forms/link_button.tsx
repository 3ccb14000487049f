import { Icon, type IconName } from '#/design_system/widgets/icons/icon';
import { useRunning } from '#/design_system/widgets/utils/running';
import { i18n } from '#/i18n';
import css from './link_button.module.css';

type Props = {
  children: string;
  /** Without one the link is shown but cannot be pressed. */
  action?: (() => void | Promise<void>) | undefined;
  /** An address outside of the app, opened beside it. */
  href?: string | undefined;
  /** Marks a link that leads out of the app through its action. */
  external?: boolean;
  arrow?: 'up' | 'down' | 'right' | undefined;
  /** For a link that unfolds something: the arrow turns over while it is open. */
  expanded?: boolean | undefined;
  /** Drawn after the text. */
  icon?: IconName | undefined;
  /** Stands in a running text. */
  inline?: boolean;
  /** What screen readers say in place of the text. */
  spoken?: string | undefined;
};

const arrows = {
  up: 'NavigationAndAction/arrow_circle_up',
  down: 'NavigationAndAction/arrow_circle_down',
  right: 'NavigationAndAction/arrow_circle_right',
} as const;

/** A text to press: it leads on, out of the app, or unfolds what follows. */
export function LinkButton({ children, action, href, arrow, expanded, icon, inline = false, spoken, ...props }: Props) {
  const [running, run] = useRunning();
  const external = props.external ?? href !== undefined;
  const mark = external ? 'NavigationAndAction/external_link' : arrow && arrows[arrow];
  const attributes = {
    className: css.link,
    'data-inline': inline,
    'aria-label': external ? `${spoken ?? children}, ${i18n('external_link_srLabel')}` : spoken,
    onClick: () => action && void run(action),
  };
  const content = (
    <>
      {children}
      {mark ? <Icon name={mark} size={16} /> : icon && <Icon name={icon} />}
    </>
  );

  return href === undefined ? (
    <button
      type="button"
      role={external ? 'link' : undefined}
      disabled={!action}
      aria-busy={running}
      aria-expanded={expanded}
      {...attributes}
    >
      {content}
    </button>
  ) : (
    <a href={href} target="_blank" rel="noopener" {...attributes}>
      {content}
    </a>
  );
}

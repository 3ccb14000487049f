import { useId } from 'react';
import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { Icon, type IconName } from '#/design_system/widgets/icons/icon';
import { Illustration } from '#/design_system/widgets/icons/illustration';
import { i18n } from '#/i18n';
import { modal, type Page, type Route } from '#/platform/router/page';
import { useClose } from '#/platform/router/view';
import css from './alert.module.css';

type Props = {
  message: string;
  /** Explains the message. */
  details?: string | undefined;
  illustration?: string | undefined;
  /** Titles of links below the details, with what they open. */
  links?: Readonly<Record<string, () => void>>;
  /** The buttons; each one's key is the answer. */
  choices: Readonly<Record<string, string>>;
  /** Pictures of the choices, which then are a list. */
  icons?: Readonly<Record<string, IconName>>;
};

/**
 * Asks a question above everything else: `await router.push(Alert({ message, choices }))` gives the answer, or nothing
 * when the user leaves it.
 */
export const Alert: Page<Props, string> = modal(async () => ({ default: AlertBox }), { as: 'alert' });

/** For an error that has no message of its own. */
export const genericError = (): Route<string> =>
  Alert({ message: i18n('genericError'), illustration: 'system_error', choices: { proceed: i18n('proceed') } });

function AlertBox(question: Props) {
  return <AlertPanel {...question} onChoose={useClose(Alert)} />;
}

/** The alert itself, for a page that is nothing else. */
export function AlertPanel({
  message,
  details,
  illustration,
  links = {},
  choices,
  icons,
  onChoose,
}: Props & { onChoose: (answer: string) => void }) {
  const id = useId();
  return (
    <section
      role="alertdialog"
      aria-modal
      aria-labelledby={`${id}message`}
      aria-describedby={details && `${id}details`}
      className={css.alert}
    >
      {illustration && <Illustration name={illustration} />}
      <h1 id={`${id}message`} tabIndex={-1}>
        {message}
      </h1>
      {details && <p id={`${id}details`}>{details}</p>}
      {Object.entries(links).map(([title, open]) => (
        <LinkButton key={title} external action={open}>
          {title}
        </LinkButton>
      ))}
      <div className={icons ? css.list : css.choices}>
        {Object.entries(choices).map(([answer, label]) => (
          <button key={answer} type="button" onClick={() => onChoose(answer)}>
            {icons && <Icon name={icons[answer]} />}
            {label}
          </button>
        ))}
      </div>
    </section>
  );
}

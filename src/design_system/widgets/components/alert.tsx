import { useId } from 'react';
import { Button } from '#/design_system/widgets/forms/button';
import { modal, type Page } from '#/platform/router/page';
import { useClose } from '#/platform/router/view';
import css from './alert.module.css';

type Props = {
  title: string;
  text?: string;
  /** The choices, the safest first; each one's key is the answer. */
  choices: Readonly<Record<string, string>>;
};

/** Asks a question above everything else: `await router.push(Alert({ title, choices }))`. */
export const Alert: Page<Props, string> = modal(async () => ({ default: AlertBox }), { as: 'alert' });

function AlertBox({ title, text, choices }: Props) {
  const id = useId();
  const close = useClose(Alert);
  return (
    <section role="alertdialog" aria-labelledby={id} className={css.alert}>
      <h1 id={id} tabIndex={-1}>
        {title}
      </h1>
      {text && <p>{text}</p>}
      {Object.entries(choices).map(([answer, label], index) => (
        <Button key={answer} kind={index ? 'secondary' : 'primary'} action={() => close(answer)}>
          {label}
        </Button>
      ))}
    </section>
  );
}

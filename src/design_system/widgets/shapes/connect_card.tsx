import { Button } from '#/design_system/widgets/forms/button';
import { ButtonsGroup } from '#/design_system/widgets/forms/buttons_group';
import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { Card } from './card';
import { Separator } from './separator';
import css from './connect_card.module.css';

type Action = { label: string; action: () => void };

type Props = {
  title: string;
  text?: string | undefined;
  primary: Action;
  secondary: Action;
  legal: { title: string; links: readonly Action[] };
};

/** Invites to sign in. */
export const ConnectCard = ({ title, text, primary, secondary, legal }: Props) => (
  <Card>
    <div className={css.card}>
      <h2>{title}</h2>
      {text && <p>{text}</p>}
      <ButtonsGroup>
        <Button action={primary.action}>{primary.label}</Button>
        <Button kind="secondary" action={secondary.action}>
          {secondary.label}
        </Button>
      </ButtonsGroup>
      <Separator />
      <LegalMEA {...legal} />
    </div>
  </Card>
);

/** What the law has said beside a form, with links out of the app. */
export const LegalMEA = ({ title, links }: Props['legal']) => (
  <div className={css.legal}>
    <p>{title}</p>
    <ul>
      {links.map(({ label, action }) => (
        <li key={label}>
          <LinkButton external action={action}>
            {label}
          </LinkButton>
        </li>
      ))}
    </ul>
  </div>
);

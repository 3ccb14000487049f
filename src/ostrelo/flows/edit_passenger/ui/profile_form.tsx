/*
 * Frames the forms for travellers and pets alike: an identity summary, the caller's fields and a
 * footer with the buttons. Validating goes through the form's submit, whereas deleting calls its
 * callback directly and doesn't submit. Neither closes the page here; that is left to the
 * callbacks.
 */
import type { ReactNode } from 'react';
import { IdentitySummary } from '#/design_system/widgets/commerce/travelers/identity_summary';
import { Button } from '#/design_system/widgets/forms/button';
import { ButtonsGroup } from '#/design_system/widgets/forms/buttons_group';
import { InputForm } from '#/design_system/widgets/forms/inputs/input_form';
import { Page } from '#/design_system/widgets/navigation/page';
import { i18n } from '#/i18n';
import { useConfirmedLeave } from '#/ostrelo/shared/form/use_confirmed_leave';
import css from './profile_form.module.css';

/**
 * Props that ProfileForm doesn't name itself go on to IdentitySummary, so a new one there needs no
 * change here.
 */
type Props = Parameters<typeof IdentitySummary>[0] & {
  /**
   * Lets the caller find the form element and submit it from code, as EditHumanForm does. Without
   * an id, the prop is left out altogether.
   */
  id?: string;
  /** Whether there is something to lose. */
  isChanged: boolean;
  validateLabel: string;
  /**
   * Hangs on the form's submit and not on the button's press, so a requestSubmit from code ends
   * here too.
   */
  onValidate: () => void;
  deleteLabel: string;
  /** Without it, who is shown can't be taken out. */
  onDelete: (() => void) | undefined;
  children: ReactNode;
};

/** Who is being changed, what can be changed, and the buttons that end it. */
export function ProfileForm({
  id,
  isChanged,
  validateLabel,
  onValidate,
  deleteLabel,
  onDelete,
  children,
  ...who
}: Props) {
  // The caller works out isChanged, as only it knows the values it started from.
  useConfirmedLeave(isChanged);
  return (
    <InputForm {...(id && { id })} onSubmit={onValidate}>
      <Page
        title={i18n('editTraveler_title')}
        footer={
          <ButtonsGroup expand>
            <Button type="submit">{validateLabel}</Button>
            {onDelete && (
              <Button kind="secondary" action={onDelete}>
                {deleteLabel}
              </Button>
            )}
          </ButtonsGroup>
        }
      >
        <div className={css.profile}>
          <IdentitySummary {...who} />
          {children}
        </div>
      </Page>
    </InputForm>
  );
}

/*
 * Draws the top of a form about a person: the note on mandatory fields, a heading and the choice
 * of civility. `CivilityChoice` can also stand alone. Neither keeps the choice: it comes in as
 * `selected` and goes out through `onSelect`.
 */
import { Spoken } from '#/design_system/widgets/components/spoken';
import { RadioGroup } from '#/design_system/widgets/forms/choices/radio_group';
import { i18n } from '#/i18n';
import { Civility } from '#/sdk_model/common/money_and_periods';
import css from './civility_form_header.module.css';

type Props = {
  selected: Civility | undefined;
  /** Without one the choice is shown but cannot be changed. */
  onSelect?: ((civility: Civility) => void) | undefined;
};

/** Begins a form about a person. */
export const CivilityFormHeader = (props: Props) => (
  <div className={css.header}>
    <p>
      <Spoken as={i18n('mandatoryFields_srLabel')}>{i18n('mandatoryFields')}</Spoken>
    </p>
    <h2>
      {i18n('cardProfil_civility_placeholder')}
      <span aria-hidden>*</span>
    </h2>
    <CivilityChoice {...props} />
  </div>
);

/**
 * Carries the heading's text as its own label, so the group has a name without the header too.
 */
export const CivilityChoice = ({ selected, onSelect }: Props) => (
  <RadioGroup
    label={i18n('cardProfil_civility_placeholder')}
    options={Civility.members.map((value) => ({ value, label: i18n('civility', value) }))}
    selected={selected}
    onSelect={onSelect}
    mandatory
    errorText={i18n('formRadio_holder_gender_error_empty')}
  />
);

import { type ComponentProps, useState } from 'react';
import { Button } from '#/design_system/widgets/forms/button';
import { InputForm } from '#/design_system/widgets/forms/inputs/input_form';
import { ExpandedCard } from '#/design_system/widgets/shapes/expanded_card';
import { RadioGroup } from './radio_group';

function Group({ at, ...group }: Omit<ComponentProps<typeof RadioGroup<string>>, 'selected'> & { at?: string }) {
  const [selected, setSelected] = useState(at);
  return <RadioGroup {...group} selected={selected} onSelect={setSelected} />;
}

const civilities = [
  { value: 'MADAM', label: 'Madame' },
  { value: 'MISTER', label: 'Monsieur' },
];

export const RadioLabel = () => <Group label="Civilité" options={civilities} at="MADAM" />;
export const SelectionControlsRadioGroup = () => (
  <InputForm onSubmit={() => {}}>
    <Group
      label="Civilité"
      options={civilities}
      mandatory
      errorText="Vous devez renseigner la civilité du titulaire."
    />
    <Button type="submit">Valider</Button>
  </InputForm>
);
export const Disabled = () => <RadioGroup label="Civilité" options={civilities} selected="MISTER" />;
export const CardRadio = () => (
  <Group
    label="Mode de retrait"
    look="cards"
    at="MOBILE"
    options={[
      { value: 'MOBILE', label: 'E-billet', subtitle: 'Dans l’app et par e-mail', icon: 'Payment/tickets_circle' },
      { value: 'STATION', label: 'Billet en gare', subtitle: 'À un guichet ou sur une borne' },
    ]}
  />
);
export const RadioCardExpandableList = () => (
  <Group
    label="Moyen de paiement"
    look="cards"
    at="CARD"
    options={[
      { value: 'CARD', label: 'Carte bancaire', content: 'Votre carte n’est débitée qu’à la confirmation.' },
      { value: 'SPLIT', label: 'En plusieurs fois', content: 'Trois versements, sans frais.' },
    ]}
  />
);
export const RadioListCardExpandable = () => (
  <ExpandedCard title="Votre place" isOpenAtFirst>
    <Group
      label="Votre place"
      look="rows"
      at="WINDOW"
      options={[
        { value: 'WINDOW', label: 'Fenêtre', content: 'Selon les places disponibles.' },
        { value: 'AISLE', label: 'Couloir' },
      ]}
    />
  </ExpandedCard>
);
export const BigRadioButtonGroup = () => (
  <Group
    label="Place"
    look="tiles"
    at="DOG"
    options={[
      { value: 'DOG', label: 'Animal', icon: 'Typology/pet_circle' },
      { value: 'BIKE', label: 'Vélo non démonté', icon: 'Typology/bike_circle' },
      { value: 'NONE', label: 'Aucun', icon: 'Typology/avatar_circle', disabled: true },
    ]}
  />
);
export const RadioSwitchButtons = () => (
  <Group
    label="Type de recherche"
    look="switch"
    at="GO"
    options={[
      { value: 'GO', label: 'Partir' },
      { value: 'ARRIVE', label: 'Arriver' },
    ]}
  />
);

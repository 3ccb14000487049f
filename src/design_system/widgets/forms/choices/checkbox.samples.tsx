import { type ReactNode, useState } from 'react';
import { Icon } from '#/design_system/widgets/icons/icon';
import { ExpandedCard } from '#/design_system/widgets/shapes/expanded_card';
import { Checkbox } from './checkbox';

function Box({
  children,
  on = false,
  row = false,
  content,
}: {
  children: ReactNode;
  on?: boolean;
  row?: boolean;
  content?: ReactNode;
}) {
  const [checked, setChecked] = useState(on);
  return (
    <Checkbox checked={checked} onChange={setChecked} row={row} content={content}>
      {children}
    </Checkbox>
  );
}

export const CheckboxLabel = () => <Box on>J’accepte les conditions générales de vente</Box>;
export const CheckboxIcon = () => (
  <Box>
    <Icon name="Mobility/metro" label="Métro" />
  </Box>
);
export const SelectionControlsCheckbox = () => <Checkbox checked onChange={() => {}} spoken="Choisir ce billet" />;
export const Disabled = () => <Checkbox checked>Trajets directs</Checkbox>;
export const DisabledUnchecked = () => <Checkbox checked={false}>Trajets directs</Checkbox>;
export const CheckboxListCardExpandable = () => (
  <ExpandedCard title="Vos besoins" isOpenAtFirst>
    <Box row on content="Un accompagnateur voyage gratuitement avec vous.">
      Fauteuil roulant
    </Box>
    <Box row>Chien guide</Box>
  </ExpandedCard>
);

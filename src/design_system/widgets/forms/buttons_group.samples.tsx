import { Button } from './button';
import { ButtonsGroup } from './buttons_group';

const go = () => {};

export const Vertical = () => (
  <ButtonsGroup>
    <Button action={go}>Confirmer l’échange</Button>
    <Button kind="secondary" action={go}>
      Annuler
    </Button>
  </ButtonsGroup>
);
export const BottomActions = () => (
  <ButtonsGroup axis="horizontal">
    <Button action={go}>Oui</Button>
    <Button kind="secondary" action={go}>
      Non
    </Button>
  </ButtonsGroup>
);
export const HorizontalWithoutRoom = () => (
  <ButtonsGroup axis="horizontal">
    <Button action={go}>Réserver un nouveau voyage</Button>
    <Button kind="secondary" action={go}>
      Voir tous vos voyages
    </Button>
  </ButtonsGroup>
);

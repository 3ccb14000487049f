import { Button } from '#/design_system/widgets/forms/button';
import { modal } from '#/platform/router/page';
import { useRouter } from '#/platform/router/view';
import { Page } from './page';

const Explanation = modal(
  async () => ({
    default: () => (
      <Page title="Cryptogramme" footer={<Button action={() => {}}>Compris</Button>}>
        Les trois chiffres au dos de votre carte bancaire.
      </Page>
    ),
  }),
  { open: 0.5 },
);

const Conditions = modal(async () => ({
  default: () => (
    <Page title="Conditions tarifaires">
      {Array.from({ length: 40 }, (_, index) => (
        <p key={index}>{`Article ${index + 1} : échangeable et remboursable sans frais jusqu’au départ.`}</p>
      ))}
    </Page>
  ),
}));

export const DraggableBottomSheet = () => {
  const router = useRouter();
  return <Button action={() => void router.push(Explanation())}>Expliquer</Button>;
};

export const ModalAppBar = () => {
  const router = useRouter();
  return <Button action={() => void router.push(Conditions())}>Lire les conditions</Button>;
};

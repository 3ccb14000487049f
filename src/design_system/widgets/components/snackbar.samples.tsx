import { Button } from '#/design_system/widgets/forms/button';
import { showSnackbar } from './snackbar';

export const Plain = () => (
  <Button action={() => showSnackbar({ text: 'Votre trajet est enregistré.' })}>Afficher</Button>
);

export const Tones = () =>
  (['alert', 'positive', 'warning'] as const).map((tone) => (
    <Button key={tone} action={() => showSnackbar({ text: 'Le voyageur a été supprimé.', tone })}>
      {tone}
    </Button>
  ));

export const WithAction = () => (
  <Button
    action={() =>
      showSnackbar({
        text: 'Le voyageur a été supprimé.',
        tone: 'positive',
        action: { label: 'Annuler', run: () => showSnackbar({ text: 'Le voyageur est de retour.' }) },
      })
    }
  >
    Supprimer
  </Button>
);

import { Button } from '#/design_system/widgets/forms/button';
import { ErrorView } from './error_view';

const pause = () => new Promise<void>((done) => setTimeout(done, 2000));

export const FrontErrorWidget = () => (
  <ErrorView isPage title="Erreur" text="Vos trajets récents n’ont pas pu être chargés. Veuillez réessayer plus tard.">
    <Button action={pause}>Réessayer</Button>
    <Button kind="secondary" action={pause}>
      Aller sur l’accueil
    </Button>
  </ErrorView>
);

export const FunctionalError = () => (
  <ErrorView
    title="Aucun voyage ne correspond à vos critères"
    text="Vous pouvez modifier vos critères"
    illustration="no_train"
  >
    <Button action={pause}>Modifier vos critères</Button>
  </ErrorView>
);

export const WithoutButtons = () => <ErrorView title="Aucun billet" illustration="tickets" />;

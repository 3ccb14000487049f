import { Button } from '#/design_system/widgets/forms/button';
import { useRouter } from '#/platform/router/view';
import { Alert, genericError } from './alert';

function Open({ route }: { route: () => ReturnType<typeof Alert> }) {
  const router = useRouter();
  return <Button action={() => void router.push(route())}>Ouvrir</Button>;
}

export const TwoChoices = () => (
  <Open
    route={() => Alert({ message: 'Supprimer ce voyageur ?', choices: { cancel: 'Annuler', delete: 'Supprimer' } })}
  />
);

export const ManyChoices = () => (
  <Open
    route={() =>
      Alert({
        message: 'Autoriser la localisation ?',
        details: 'Elle sert à trouver les gares autour de vous.',
        illustration: 'geoloc',
        links: { 'Nos engagements': () => {} },
        choices: { always: 'Toujours', once: 'Une seule fois', never: 'Ne jamais autoriser' },
      })
    }
  />
);

export const DialogList = () => (
  <Open
    route={() =>
      Alert({
        message: "Ouvrir l'itinéraire avec",
        choices: { google: 'Google Maps', osmand: 'OsmAnd' },
        icons: { google: 'Supplier/google_maps', osmand: 'Supplier/osmand' },
      })
    }
  />
);

export const GenericError = () => <Open route={genericError} />;

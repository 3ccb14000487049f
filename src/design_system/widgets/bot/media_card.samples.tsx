import { Button } from '#/design_system/widgets/forms/button';
import { MediaCard } from './media_card';

const press = () => {};

export const BotMediaCard = () => (
  <MediaCard icon="Communication/bubble" title="Votre billet" subtitle="Rennes – Lyon, lundi 12 mai">
    <Button action={press}>Ouvrir</Button>
    <Button kind="secondary" action={press}>
      Échanger
    </Button>
  </MediaCard>
);

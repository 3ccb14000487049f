import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { Card } from './card';
import { HighlightCard } from './highlight_card';

const press = () => {};

export const SuggestionCard = () => (
  <HighlightCard
    type="proactivity"
    title="Votre trajet"
    text="Partez 10 minutes plus tôt : le métro est ralenti."
    onClose={press}
    links={
      <>
        <LinkButton arrow="right" action={press}>
          Voir l’itinéraire
        </LinkButton>
        <LinkButton external action={press}>
          Info trafic
        </LinkButton>
      </>
    }
  />
);

export const Tips = () => <HighlightCard type="tips" title="Astuce" text="Vos billets restent lisibles hors ligne." />;

export const WithContent = () => (
  <>
    <HighlightCard type="promo" title="Bon plan" text="La carte Avantage à moitié prix" onClose={press}>
      <Card leads="on" onPress={press}>
        24,50 € au lieu de 49 €
      </Card>
    </HighlightCard>
    <HighlightCard type="travel" title="Voyage" text="Il reste des places dans le train suivant." />
  </>
);

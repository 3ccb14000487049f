import { useState } from 'react';
import { Button } from '#/design_system/widgets/forms/button';
import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { JourneyTimetable } from '#/design_system/widgets/journeys/journey_timetable';
import { Card } from '#/design_system/widgets/shapes/card';
import { Page } from './page';
import { SampleApp } from './sample_app';
import { SearchPage } from './search_page';
import { Tabs } from './tabs';

const Home = () => <Page title="Accueil" />;
const Trips = ({ count = 12 }) =>
  Array.from({ length: count }, (_, index) => (
    <p key={index}>{`Rennes – Lyon Part-Dieu, ${index + 1} mai à 08:${index + 10}`}</p>
  ));

const Plain = () => (
  <Page title="Informations personnelles" onRefresh={async () => {}}>
    <Trips />
  </Page>
);
const Root = () => (
  <Page title="Billets" isRoot loading actions={<LinkButton action={() => {}}>Ajouter</LinkButton>}>
    <Trips />
  </Page>
);
const Search = () => {
  const [text, setText] = useState('');
  return (
    <SearchPage title="Horaires en gare" placeholder="Rechercher une gare" value={text} onChange={setText}>
      <Trips count={3} />
    </SearchPage>
  );
};
const Results = () => (
  <Page
    title="Aller : Lyon"
    subtitle="Lundi 12 mai, à partir de 08:00"
    header={<Card>Deux voyageurs, avec la carte Avantage</Card>}
    pinned={
      <Tabs
        label="Transport"
        selected="train"
        onSelect={() => {}}
        tabs={[
          { id: 'train', title: 'Train' },
          { id: 'bus', title: 'Bus' },
        ]}
      />
    }
    footer={<Button action={() => {}}>Continuer</Button>}
  >
    <div id="train" role="tabpanel">
      <Trips />
    </div>
  </Page>
);
const Itinerary = () => (
  <Page
    title="Itinéraire"
    header={
      <JourneyTimetable
        departure={{ time: '08:10', station: 'Rennes' }}
        arrival={{ time: '12:04', station: 'Lyon Part-Dieu' }}
        isCompact
      />
    }
  >
    <Trips />
  </Page>
);
const Short = () => (
  <Page title="Confirmation" end={<Button action={() => {}}>Terminer</Button>}>
    Votre demande est enregistrée.
  </Page>
);

export const MainAppBar = () => <SampleApp screens={[Home, Plain]} />;
export const RootPage = () => <SampleApp screens={[Root]} />;
export const SearchAppBar = () => <SampleApp screens={[Home, Search]} />;
export const CollapsingHeaderPinnedTabsAndFooter = () => <SampleApp screens={[Home, Results]} />;
export const SearchCriteriaTimetable = () => <SampleApp screens={[Home, Itinerary]} />;
export const EndOfShortContent = () => <SampleApp screens={[Home, Short]} />;

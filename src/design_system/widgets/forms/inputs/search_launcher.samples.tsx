import { SearchLauncher } from './search_launcher';

const go = () => {};
const search = { icon: 'NavigationAndAction/search', label: 'Rechercher', run: go } as const;

export const Short = () => <SearchLauncher placeholder="Où allons-nous ?" onPress={go} action={search} />;
export const TooLong = () => (
  <SearchLauncher placeholder="Une ville, une gare, une adresse ou un lieu à visiter" onPress={go} action={search} />
);

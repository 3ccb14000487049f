import type { JourneyWish } from '#/ostrelo/shared/journey_wish';
import { sheet, step } from '#/platform/router/page';

export const AutocompleteRouter = sheet<void, JourneyWish>('autocomplete-router');
export const SearchOdScreenRoute = step<void>('search-od', () => import('./ui/search_od_screen'));

import { CatalogMainSearchApiResult, CatalogSearchApiResult } from '#/sdk_model/catalog/catalog_product_search';
import { AutocompleteCatalog } from './autocomplete_catalog';

export const Catalog = () => (
  <AutocompleteCatalog
    term="metro"
    onPress={() => {}}
    groups={[
      new CatalogMainSearchApiResult({
        label: 'Billets',
        listResults: [
          new CatalogSearchApiResult({ id: '1', label: 'Carnet Métropole', parents: 'Rennes Métropole' }),
          new CatalogSearchApiResult({ id: '2', label: 'Billet pour le métro' }),
        ],
      }),
    ]}
  />
);

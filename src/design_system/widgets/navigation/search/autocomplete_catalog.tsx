import { Icon } from '#/design_system/widgets/icons/icon';
import type { CatalogMainSearchApiResult, CatalogSearchApiResult } from '#/sdk_model/catalog/catalog_product_search';
import css from './autocomplete_catalog.module.css';

type Props = {
  groups: readonly CatalogMainSearchApiResult[];
  /** What was typed; it stands out in the results. */
  term: string;
  onPress: (result: CatalogSearchApiResult) => void;
};

/** Products found by name. */
export const AutocompleteCatalog = ({ groups, term, onPress }: Props) =>
  groups.map((group) => (
    <section key={group.label} className={css.group}>
      <h2>{group.label}</h2>
      <ul>
        {group.listResults.map((result) => (
          <li key={result.id}>
            <button type="button" onClick={() => onPress(result)}>
              <Icon name="CardsAndSubscriptions/subscription_tickets" size={40} />
              <span className={css.text}>
                <Found text={result.label} term={term} />
                {result.parents && (
                  <small>
                    <Found text={result.parents} term={term} />
                  </small>
                )}
              </span>
            </button>
          </li>
        ))}
      </ul>
    </section>
  ));

const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/** The text with the term in bold, wherever it stands and however it is accented. */
function Found({ text, term }: { text: string; term: string }) {
  const sought = plain(term.trim());
  const length = sought.length;
  const at = length ? plain(text).indexOf(sought) : -1;
  if (at < 0) return text;
  return (
    <span>
      {text.slice(0, at)}
      <b>{text.slice(at, at + length)}</b>
      <Found text={text.slice(at + length)} term={term} />
    </span>
  );
}

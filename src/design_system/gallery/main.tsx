import '#/design_system/theme/base.css';
import '#/design_system/theme/fonts.css';
import '#/design_system/theme/tokens.css';
import '#/design_system/widgets/utils/scroll_end';
import { createRoot } from 'react-dom/client';
import { loadTexts } from '#/i18n';
import { componentNames, createGallery } from './gallery';
import css from './gallery.module.css';

/** What is shown stands in the address: gallery.html?component=forms/button&theme=dark&text=2 */
const asked = new URLSearchParams(location.search);
const component = asked.get('component') ?? '';
const theme = asked.get('theme') ?? 'light';
const text = asked.get('text') ?? '1';

document.documentElement.dataset.theme = theme;
document.documentElement.style.setProperty('--text-scale', text);

const switches = (
  <form className={css.switches} onChange={(event) => event.currentTarget.submit()}>
    <select name="component" aria-label="Component" defaultValue={component}>
      <option value="">All components</option>
      {componentNames.map((name) => (
        <option key={name}>{name}</option>
      ))}
    </select>
    <select name="theme" aria-label="Theme" defaultValue={theme}>
      <option>light</option>
      <option>dark</option>
    </select>
    <select name="text" aria-label="Text size" defaultValue={text}>
      <option>1</option>
      <option>2</option>
    </select>
  </form>
);

await Promise.all([loadTexts('fr_FR'), 'Temporal' in globalThis || import('temporal-polyfill/global')]);
const gallery = await createGallery(component ? [component] : componentNames, switches);
createRoot(document.getElementById('app')!).render(gallery);

import '#/design_system/theme/tokens.css';
import '#/design_system/theme/base.css';
import '#/design_system/widgets/utils/scroll_end';
import { loadTexts } from '#/i18n';
import { Preferences, preferences } from '#/platform/preferences';

// Test files run side by side in one browser: each has a phone of its own.
preferences.use(new Preferences());
await loadTexts('fr_FR');

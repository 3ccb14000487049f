import '#/design_system/theme/tokens.css';
import '#/design_system/theme/base.css';
import '#/design_system/widgets/utils/scroll_end';
import { loadTexts } from '#/i18n';

await loadTexts('fr_FR');

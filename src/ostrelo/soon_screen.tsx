import { Page } from '#/design_system/widgets/navigation/page';
import { i18n } from '#/i18n';

/** Stands in for a page that is not built yet. */
export default function SoonScreen() {
  return <Page title="Railvo">{i18n('alertFunctionUnavailable')}</Page>;
}

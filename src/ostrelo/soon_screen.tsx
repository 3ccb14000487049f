import { ErrorView } from '#/design_system/widgets/components/error_view';
import { Page } from '#/design_system/widgets/navigation/page';
import { i18n } from '#/i18n';

/** Stands in for a page that is not built yet. */
export default function SoonScreen() {
  const [title = '', text] = i18n('alertFunctionUnavailable').split('\n');
  return (
    <Page title="Railvo">
      <ErrorView isPage title={title} text={text} illustration="route" />
    </Page>
  );
}

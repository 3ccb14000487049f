/*
 * Lets a tester type another backend, checks that it answers, asks for confirmation and then
 * switches. The cubit lives as long as the screen and is handed down through a scope; the content
 * renders its state and leads the steps in order. A failed check or a refused question leaves the
 * screen open with the typed text intact.
 */
import { Alert } from '#/design_system/widgets/components/alert';
import { Button } from '#/design_system/widgets/forms/button';
import { Toggle } from '#/design_system/widgets/forms/choices/toggle';
import { Input } from '#/design_system/widgets/forms/inputs/input';
import { Page } from '#/design_system/widgets/navigation/page';
import { i18n } from '#/i18n';
import { useClose, useRouter } from '#/platform/router/view';
import { Provide, scope, useCubit, useScoped } from '#/platform/state-react';
import { userSdk } from '#/sdk/user_sdk';
import { EditApi } from '../developer_menu_pages';
import { EditApiCubit, urlBffOf } from '../logic/edit_api_cubit';
import texts from './developer_texts.json';
import css from './edit_api_screen.module.css';

const Editing = scope<EditApiCubit>();

/** For testers, who speak French. */
export default function EditApiScreen() {
  return (
    <Provide scope={Editing} create={() => new EditApiCubit()}>
      <Page title={texts.address}>
        <Content />
      </Page>
    </Provide>
  );
}

function Content() {
  const router = useRouter();
  const close = useClose(EditApi);
  const editing = useScoped(Editing);
  const state = useCubit(editing);
  const typed = state.isCompleted ? state.name : state.address;
  // Cuts the address around the typed part to highlight it. An empty text is handled apart, since
  // splitting by it would break the address into single characters.
  const [before = '', after = ''] = typed ? urlBffOf(state).split(typed) : [urlBffOf(state)];

  async function change() {
    // A connected user is told to sign out first, and nothing is checked or changed.
    if (userSdk().isUserConnected) {
      return void router.push(Alert({ message: texts.signOutFirst, choices: { proceed: texts.understood } }));
    }
    // No message is needed here: a failed check has set the status to invalid, which the input
    // shows as its error.
    if (!(await editing.check())) return;
    const answer = await router.push(
      Alert({
        message: texts.question.replace('{address}', urlBffOf(editing.state)),
        choices: { cancel: i18n('cancel'), validate: i18n('validate') },
      }),
    );
    if (answer !== 'validate') return;
    // Has to be finished before closing, because the opener reads the address again as soon as it
    // gets true.
    await editing.update();
    close(true);
  }

  return (
    <div className={css.page}>
      <Toggle checked={state.isCompleted} onChange={editing.toggle}>
        {texts.complete}
      </Toggle>
      <p>
        {before}
        <mark>{typed}</mark>
        {after}
      </p>
      <Input
        label={texts.address}
        value={typed}
        autoCapitalize="none"
        onChange={(text) => editing.edit(text)}
        error={state.status === 'invalid' ? texts.invalid : undefined}
      />
      <Button action={change}>{texts.change}</Button>
    </div>
  );
}

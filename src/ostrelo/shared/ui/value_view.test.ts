import { beforeAll, expect, test } from 'vitest';
import { loadTexts } from '#/i18n';
import { toFrontErrorTitle } from '#/ostrelo/core/errors/sdk_error_alert';
import { ValueCubit } from '#/platform/state';
import { homeControllerApi } from '#/sdk/api/home_controller_api';
import { valueOrThrow } from '#/sdk/sdk_response';
import { connectBackend, type TestBackend } from '#test/backend';

beforeAll(() => loadTexts('fr'));

class HomeImage extends ValueCubit<string> {
  load = () =>
    this.perform(async () => {
      const { content } = valueOrThrow(await homeControllerApi.getHomeImage());
      this.emit({ kind: 'value', value: content, refreshing: false });
    }).catch(() => {});
}
const image = '/api/v1/home/image';
const explanation = {
  behaviour: 'RECOVERABLE',
  description: { title: '' },
  details: 'La photo manque.',
  simpleRedirectionType: 'NONE',
  title: '',
  type: '/home/no-image',
};
const general = "Désolé, une erreur s'est produite. Veuillez réessayer plus tard.";

test.each<[string, (backend: TestBackend) => unknown, string]>([
  ['cannot be reached', (backend) => (backend.isReachable = false), general],
  ['answers nonsense', (backend) => backend.answer(image, { content: 1 }), general],
  ['has too many visitors', ({ state }) => (state.data.control.waitingRoom = true), general],
  ['refuses this version', ({ state }) => (state.data.control.unsupportedVersion = true), general],
  ['explains what is wrong', (backend) => backend.answer(image, explanation, 400), 'La photo manque.'],
])('when the backend %s, there are words for it in the place of a value', async (_, provoke, text) => {
  const backend = connectBackend();
  const cubit = new HomeImage();
  await cubit.load();
  expect(cubit.state.kind).toBe('value');

  provoke(backend);
  await cubit.load();
  expect(cubit.state.kind === 'error' && toFrontErrorTitle(cubit.state.error)).toBe(text);
});

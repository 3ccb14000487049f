import { fetchTransport, HttpClient } from '#/platform/http';
import { preferences } from '#/platform/preferences';
import { Cubit } from '#/platform/state';
import { appEnvironmentService } from '#/sdk/app_environment_service';
import { headersSdk } from '#/sdk/headers_sdk';
import { storageSdk } from '#/sdk/storage_sdk';

/** Where the test servers stand that have a name only. */
const domain = '.test.railvo.example';

export interface EditApiState {
  /** Whether a name is typed, and not the whole address. */
  readonly isCompleted: boolean;
  readonly name: string;
  readonly address: string;
  readonly status: 'editing' | 'loading' | 'invalid';
}

export const urlBffOf = ({ isCompleted, name, address }: EditApiState): string =>
  isCompleted ? `https://${name}${domain}/bff` : address;

/** Exchanges the backend for another one. */
export class EditApiCubit extends Cubit<EditApiState> {
  constructor() {
    const { environmentName, serverUrl } = appEnvironmentService();
    super({ isCompleted: true, name: environmentName, address: serverUrl, status: 'editing' });
  }

  toggle = (): void => this.emit({ ...this.state, isCompleted: !this.state.isCompleted, status: 'editing' });
  edit(typed: string): void {
    const text = typed.trim();
    this.emit({ ...this.state, [this.state.isCompleted ? 'name' : 'address']: text, status: 'editing' });
  }

  /** Whether a backend answers there. */
  async check(): Promise<boolean> {
    this.emit({ ...this.state, status: 'loading' });
    const backend = new HttpClient(urlBffOf(this.state), fetchTransport({ receiveMs: 3000 }));
    const exists = await backend
      .request({ method: 'POST', path: '/api/v1/check-version', headers: await headersSdk().headers() })
      .then(
        () => true,
        () => false,
      );
    this.emit({ ...this.state, status: exists ? 'editing' : 'invalid' });
    return exists;
  }

  /** What the phone has kept belongs to the other backend. */
  async update(): Promise<void> {
    await preferences().remove(preferences().keys());
    await storageSdk().apiUrl.set(urlBffOf(this.state));
  }
}

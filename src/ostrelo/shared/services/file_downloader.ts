import { DeviceStore } from '#/platform/device_store';
import { service } from '#/platform/service';

/** Files that are fetched once and stay on the device. */
export class FileDownloader {
  readonly #files: DeviceStore<Blob>;

  /** Without a name nothing is kept: for tests. */
  constructor(name?: string) {
    this.#files = new DeviceStore(name);
  }

  find = (path: string): Promise<Blob | undefined> => this.#files.get(path);

  /** Gives nothing when the file can't be had. */
  async download(address: string, path: string, headers: Record<string, string> = {}): Promise<Blob | undefined> {
    const file = (await this.find(path)) ?? (await fetchFile(address, headers));
    if (file) await this.#files.update([], () => ({ [path]: file }));
    return file;
  }
}

export const fileDownloader = service(() => new FileDownloader('files'));

async function fetchFile(address: string, headers: Record<string, string>): Promise<Blob | undefined> {
  try {
    const answer = await fetch(address, { headers });
    return answer.ok ? await answer.blob() : undefined;
  } catch {
    return undefined;
  }
}

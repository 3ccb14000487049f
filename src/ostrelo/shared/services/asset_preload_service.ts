import fallback from '#/design_system/widgets/icons/illustrations/journey.svg?raw';
import { service } from '#/platform/service';
import { homeSdk } from '#/sdk/home_sdk';

/** The picture at the top of the home screen, which the backend chooses. The build brings all others with their screens. */
export class AssetPreloadService {
  preloadHomeImage(): void {
    void this.getHomeImage();
  }
  /** The text of an SVG picture. */
  async getHomeImage(): Promise<string> {
    const { response } = await homeSdk().getHomeImage();
    return response?.content ?? fallback;
  }
}

export const assetPreloadService = service(() => new AssetPreloadService());

import { use } from 'react';
import { assetPreloadService } from '#/ostrelo/shared/services/asset_preload_service';
import css from './home_picture.module.css';

const picture = assetPreloadService().getHomeImage();

/** The picture that the backend chooses. As a style it can't run any script that it may hold. */
export default function HomePicture() {
  const source = `url("data:image/svg+xml,${encodeURIComponent(use(picture))}")`;
  return <div className={css.picture} style={{ '--picture': source }} />;
}

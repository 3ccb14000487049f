import { carousel } from '../sample_sales';
import { CatalogCarousel } from './catalog_carousel';

const nothing = () => {};

export const Products = () => <CatalogCarousel carousel={carousel('VELK')} onAction={nothing} />;
export const MediaInTwoRows = () => <CatalogCarousel carousel={carousel('MEDIA')} onAction={nothing} />;
export const Networks = () => <CatalogCarousel carousel={carousel('AIRWEB', 6)} onAction={nothing} />;
export const Folders = () => <CatalogCarousel carousel={carousel('FOLDER', 5)} onAction={nothing} />;
export const Others = () => <CatalogCarousel carousel={carousel('GENERIC', 4)} onAction={nothing} />;

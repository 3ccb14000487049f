import { carousel } from '../sample_sales';
import { CatalogCard } from './catalog_card';

const Wide = ({ type }: { type: string }) => {
  const { items, itemsType } = carousel(type, 3);
  return (
    <div style={{ display: 'grid', gap: 16 }}>
      {items.map((item) => (
        <CatalogCard key={item.label} item={item} type={itemsType} isWide onAction={() => {}} />
      ))}
    </div>
  );
};

export const Product = () => <Wide type="LORIQ" />;
export const Media = () => <Wide type="MEDIA" />;
export const Network = () => <Wide type="AIRWEB" />;
export const RegionalNetwork = () => <Wide type="IDFM" />;

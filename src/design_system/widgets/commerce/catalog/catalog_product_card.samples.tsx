import { useRef } from 'react';
import { Price } from '../price';
import { drawing } from '../sample_sales';
import { CatalogProductCard } from './catalog_product_card';
import { YoutubePlayer, type YoutubePlayerHandle } from './youtube_player';

const nothing = () => {};

export const PromotionOfAPartner = () => (
  <CatalogProductCard
    size="large"
    overline="Jusqu’au 30 juin"
    title="Louez une voiture à l’arrivée"
    subtitle="Avec <b>10 %</b> de réduction et un conducteur supplémentaire."
    picture={drawing('#ba9b4f')}
    logo="Supplier/avis"
    tag="-10 %"
    price={<Price price="34,90 €" prefix="à partir de" note="par jour, assurance comprise" />}
    link={{ label: 'Réserver une voiture', isExternal: true }}
    onPress={nothing}
  />
);
export const Article = () => (
  <CatalogProductCard
    title="Que faire à Clermont-Ferrand ?"
    subtitle='Trois idées pour un week-end, et <a href="https://www.railvo.example/volcans">les volcans</a>.'
    picture="https://pictures.invalid/volcan.jpg"
    onPress={nothing}
  />
);
export const Video = () => {
  const player = useRef<YoutubePlayerHandle>(null);
  return (
    <CatalogProductCard
      size="large"
      subtitle="La carte en une minute, avec Camille et Jean."
      media={<YoutubePlayer ref={player} address="https://youtu.be/abcdefghijk" title="La carte en une minute" />}
      link={{ label: 'Voir en plein écran' }}
      onPress={() => player.current!.toggleFullScreen()}
    />
  );
};

import { composition } from './sample_trips';
import { TrainComposition } from './train_composition';

const picture = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" width="840" height="48"><rect y="8" width="840" height="36" rx="12" fill="#127996"/></svg>',
)}`;
const withPictures = composition.rebuild({
  vehiclesComposition: composition.vehiclesComposition.map((vehicle) => vehicle.rebuild({ pictureUrl: picture })),
});

export const Drawn = () => <TrainComposition composition={composition} />;
export const WithPictures = () => <TrainComposition composition={withPictures} />;

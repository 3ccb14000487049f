import { Card } from '#/design_system/widgets/shapes/card';
import { Carousel } from './carousel';

const cards = ['Rennes – Lyon', 'Rennes – Brest', 'Rennes – Nantes, par Redon et Savenay'].map((title) => (
  <Card key={title} leads="on" onPress={() => {}}>
    {title}
  </Card>
));

export const CarouselBullet = () => <Carousel label="Itinéraires favoris">{cards}</Carousel>;
export const One = () => <Carousel label="Itinéraires favoris">{cards[0]}</Carousel>;
export const MuchOfTheNeighbours = () => (
  <Carousel label="Itinéraires favoris" peek="much">
    {cards}
  </Carousel>
);

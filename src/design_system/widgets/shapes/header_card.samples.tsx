import { IconId } from '#/sdk_model/common/icons_and_links';
import { Card } from './card';
import { HeaderCard, type HeaderCardClass, HeaderCardPrice, HeaderCardTravelItem } from './header_card';

const classes: HeaderCardClass[] = [
  'first',
  'second',
  'pro',
  'subscription',
  'halvex_vondo',
  'vtc_taxi',
  'class_default',
  'insurance',
  'airweb',
];

export const EveryClass = () =>
  classes.map((of) => (
    <Card
      key={of}
      header={
        <HeaderCard
          of={of}
          icon={new IconId({ iconGroup: 'Payment', iconName: 'cart' })}
          title={of}
          subtitle="Lundi 12 mai"
          trailing={<HeaderCardPrice amount={45} currency="EUR" />}
        />
      }
    />
  ));

export const TravelItem = () => (
  <HeaderCard of="first" title={<HeaderCardTravelItem isRoundTrip origin="Rennes" destination="Lyon Part-Dieu" />} />
);

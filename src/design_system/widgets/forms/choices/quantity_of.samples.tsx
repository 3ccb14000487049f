import { QuantityOf } from './quantity_of';

export const Travelers = () => <QuantityOf typology="TRAVELER" count={2} />;
export const Small = () => <QuantityOf typology="LUGGAGE" count={1} size="small" />;

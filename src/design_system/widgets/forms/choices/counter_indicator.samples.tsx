import { CounterIndicator } from './counter_indicator';

export const Few = () => <CounterIndicator count={3} />;
export const Many = () => <CounterIndicator count={12} />;

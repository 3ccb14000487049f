import { ReassuranceIcon } from './reassurance_icon';

export const Done = () => <ReassuranceIcon name="Communication/bubble" />;

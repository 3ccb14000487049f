import { Spoken } from './spoken';

export const Time = () => <Spoken as="2 heures et 5 minutes">2 h 05</Spoken>;

import { ArrowLink } from './arrow_link';

export const Plain = () => <ArrowLink action={() => {}}>Trafic perturbé entre Lyon et Valence</ArrowLink>;

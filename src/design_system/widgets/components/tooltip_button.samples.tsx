import { TooltipButton } from './tooltip_button';

export const Plain = () => <TooltipButton onOpen={() => {}} />;

import { BotHelp } from './bot_help';

export const Help = () => <BotHelp onLaunch={() => {}} />;

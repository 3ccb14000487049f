import { BotAction, BotBffResult, UserMessage } from '#/sdk_model/home/bot';
import { post } from './endpoint';

export const botControllerApi = {
  talk: post('/api/v1/bot/talk', UserMessage, BotBffResult),
  action: post('/api/v1/bot/action', BotAction, BotBffResult),
};

import {
  ChatInAppConversationResult,
  ChatInAppInitConversationResult,
  ChatInAppSendMessageRequest,
  ChatInAppSendMessageResult,
} from '#/sdk_model/home/chat_requests_and_results';
import { get, post } from './endpoint';

export const chatInAppControllerApi = {
  conversation: get('/api/v1/chatinapp/conversation?minMessageId&maxMessageId', ChatInAppConversationResult),
  initConversation: get('/api/v1/chatinapp/initConversation', ChatInAppInitConversationResult),
  sendMessage: post('/api/v1/chatinapp/conversation', ChatInAppSendMessageRequest, ChatInAppSendMessageResult),
};

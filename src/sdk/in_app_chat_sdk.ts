import { service } from '#/platform/service';
import { Channel } from '#/platform/state';
import { ChatInAppConversation } from '#/sdk_model/home/chat_in_app_conversation';
import type { ChatInAppMessage } from '#/sdk_model/home/chat_in_app_message';
import {
  ButtonMessageRequest,
  ChatInAppMessageRequest,
  TextMessageRequest,
} from '#/sdk_model/home/chat_requests_and_results';
import { chatInAppControllerApi as api } from './api/chat_in_app_controller_api';
import { appEnvironmentService } from './app_environment_service';
import { headersSdk } from './headers_sdk';
import { localInAppChatStorage as storage } from './local_in_app_chat_storage';
import { userSdk } from './user_sdk';

type Ids = Pick<ChatInAppConversation, 'conversationId' | 'conversationToken' | 'alcmeonConversationId'>;

const opening = (conversationToken: string) => ({ 'conversation-token': conversationToken });

/** Conversations with agents. The device keeps one for each account and one without. */
export class InAppChatSdk {
  readonly onNewMessage = new Channel<void>();
  readonly onAllMessagesWereRead = new Channel<void>();

  getCurrentConversationsFromCache = () => storage().getCurrentConversations(userSdk().lastKnownAccountId);
  getConversationFromCache = async (token: string) =>
    (await this.getCurrentConversationsFromCache()).find(({ conversationToken }) => conversationToken === token);
  getTokenFromConversationId = async (id: string) =>
    (await this.getCurrentConversationsFromCache()).find(({ conversationId }) => conversationId === id)
      ?.conversationToken;
  getRelevantConversation(): Promise<ChatInAppConversation | undefined> {
    const { isUserConnected, lastKnownAccountId } = userSdk();
    return isUserConnected ? storage().getConnectedChat(lastKnownAccountId!) : storage().getAnonymousChat();
  }
  /** With which the pictures of a conversation are loaded. */
  getHttpHeaders = (conversationToken: string) => headersSdk().headers(opening(conversationToken));

  async initNewConversation(deviceResolution?: string) {
    const answer = await api.initConversation({ headers: { 'x-device-resolution': deviceResolution } });
    if (answer.response) {
      const { clientId, conversationToken, messages } = answer.response;
      const conversation = new ChatInAppConversation({
        conversationId: clientId,
        conversationToken,
        isAnonymous: userSdk().lastKnownAccountId === undefined,
        messages: messages.map(withFullAddresses),
      });
      await storage().addConversation(conversation);
    }
    return answer;
  }

  async refreshConversation({ conversationId, conversationToken, lastMessageId }: ChatInAppConversation) {
    const answer = await api.conversation({ minMessageId: lastMessageId }, { headers: opening(conversationToken) });
    const messages = answer.response?.messages ?? [];
    if (messages.length) {
      await storage().updateConversation(conversationId, (known) => {
        const added = without(known, messages);
        const unreadMessagesCount = (known.unreadMessagesCount ?? 0) + added.length;
        return known.rebuild({ messages: [...known.messages, ...added], unreadMessagesCount });
      });
    }
    return answer;
  }
  async refreshConversations(): Promise<readonly ChatInAppConversation[]> {
    const conversations = await this.getCurrentConversationsFromCache();
    await Promise.all(conversations.map((conversation) => this.refreshConversation(conversation)));
    return this.getCurrentConversationsFromCache();
  }
  /** A push message has told of a new message. */
  async updateConversationWithId(alcmeonConversationId: string | undefined, conversationId: string): Promise<void> {
    const conversation = await this.#findOrInit(conversationId);
    if (!conversation) return;
    await storage().updateConversation(conversation.conversationId, (known) =>
      known.rebuild({ alcmeonConversationId }),
    );
    await this.refreshConversation(conversation);
    this.onNewMessage.add();
  }
  async #findOrInit(id: string): Promise<ChatInAppConversation | undefined> {
    const conversations = await this.getCurrentConversationsFromCache();
    const known = conversations.find(({ conversationId }) => conversationId === id);
    if (known) return known;
    const { response } = await this.initNewConversation();
    return response && this.getConversationFromCache(response.conversationToken);
  }

  async getUnreadMessagesCount(): Promise<number> {
    const conversations = await this.getCurrentConversationsFromCache();
    return conversations.reduce((sum, { unreadMessagesCount = 0 }) => sum + unreadMessagesCount, 0);
  }
  async resetUnreadMessages(conversation: ChatInAppConversation): Promise<ChatInAppConversation> {
    const read = (each: ChatInAppConversation) => each.rebuild({ unreadMessagesCount: undefined });
    await storage().updateConversation(conversation.conversationId, read);
    return read(conversation);
  }

  sendMessage = (ids: Ids, content: string) =>
    this.#send(ids, new ChatInAppMessageRequest({ text: new TextMessageRequest({ content }) }));
  sendQuickReply = (ids: Ids, name: string, payload: string) =>
    this.#send(ids, new ChatInAppMessageRequest({ quickReply: new ButtonMessageRequest({ name, payload }) }));
  async #send(
    { alcmeonConversationId = '', conversationId, conversationToken }: Ids,
    message: ChatInAppMessageRequest,
  ) {
    const number = /^\d+$/.test(alcmeonConversationId) ? Number(alcmeonConversationId) : undefined;
    const answer = await api.sendMessage({ conversationId: number, message }, { headers: opening(conversationToken) });
    if (answer.response) {
      const sent = [answer.response.message];
      await storage().updateConversation(conversationId, (known) =>
        known.rebuild({ messages: [...known.messages, ...without(known, sent)] }),
      );
    }
    return answer;
  }
}

export const inAppChatSdk = service(() => new InAppChatSdk());

/** A message can come twice: as the answer to sending it, and with a refresh at the same time. */
function without({ messages }: ChatInAppConversation, added: readonly ChatInAppMessage[]): readonly ChatInAppMessage[] {
  const known = new Set(messages.map(({ id }) => id));
  return added.filter(({ id }) => !known.has(id)).map(withFullAddresses);
}

/** Agents' files lie on the server that the app speaks to. */
function withFullAddresses(message: ChatInAppMessage): ChatInAppMessage {
  const { file, image } = message.agentMessage?.content ?? {};
  if (!file && !image) return message;
  const { serverUrl } = appEnvironmentService();
  return message.rebuild(({ agentMessage: { content } }) => {
    if (file) content.file.url = serverUrl + file.url;
    if (image) content.image.url = serverUrl + image.url;
  });
}

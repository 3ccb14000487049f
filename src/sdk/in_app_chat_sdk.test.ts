import { expect, test } from 'vitest';
import { connectBackend } from '#test/backend';
import { inAppChatSdk } from './in_app_chat_sdk';
import { userSdk } from './user_sdk';

const timestamp = '2026-03-01T07:30:00.000Z';
const agent = (id: number, content: object = { text: { content: 'Bonjour' } }) => ({
  agentMessage: { content, id, timestamp },
});
const user = (id: number) => ({ userMessage: { content: {}, id, timestamp } });

test('a conversation grows by what either side writes, each message once', async () => {
  const backend = connectBackend();
  await userSdk().init();
  const chat = inAppChatSdk();
  let newMessages = 0;
  chat.onNewMessage.listen(() => newMessages++);
  const path = '/api/v1/chatinapp';
  backend.answer(`${path}/initConversation`, { clientId: 'c', conversationToken: 'secret', messages: [agent(1)] });
  backend.answer(`${path}/conversation?minMessageId=1`, {
    messages: [agent(2, { image: { mediaUUID: 'u', url: '/u' } })],
  });
  // The push message comes before the phone knows of the conversation.
  await chat.updateConversationWithId('77', 'unknown');
  expect([newMessages, await chat.getUnreadMessagesCount()]).toEqual([1, 1]);

  // While the passenger writes, so does the agent.
  const [conversation] = await chat.getCurrentConversationsFromCache();
  backend.answer(`${path}/conversation`, { message: user(4) });
  backend.answer(`${path}/conversation?minMessageId=2`, { messages: [agent(3), user(4)] });
  await chat.resetUnreadMessages(conversation!);
  await chat.sendMessage(conversation!, 'Allô ?');
  await Promise.all([chat.refreshConversations(), chat.refreshConversations()]);

  const known = await chat.getConversationFromCache('secret');
  expect(known?.messages.map(({ id }) => id)).toEqual([1, 2, 4, 3]);
  expect(known?.messages[1]?.agentMessage?.content.image?.url).toBe('/bff/u');
  expect(known).toMatchObject({ alcmeonConversationId: '77', isAnonymous: true, unreadMessagesCount: 1 });
  const sent = backend.requests.find(({ body }) => body);
  expect(sent?.headers['conversation-token']).toBe('secret');
  expect(sent?.body).toMatchObject({ conversationId: 77, message: { text: { content: 'Allô ?' } } });
});

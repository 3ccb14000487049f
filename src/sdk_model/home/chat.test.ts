import { expect, test } from 'vitest';
import { ChatInAppConversation } from './chat_in_app_conversation';
import { ChatInAppMessage } from './chat_in_app_message';

const timestamp = '2026-03-01T07:30:00.000Z';
const agent = (message: object) =>
  ChatInAppMessage.read({ agentMessage: { content: {}, id: 7, timestamp, ...message } });
const content = { text: { content: 'Bonjour' } };
const quickReplies = [{ name: 'Oui', payload: 'yes' }];

test.each([
  ['a text', agent({ content }), true, false],
  ['a text without any reply to pick', agent({ content, quickReplies: [] }), true, false],
  ['a question with quick replies', agent({ content, quickReplies }), false, true],
  ['quick replies alone', agent({ quickReplies }), false, true],
  ['a picture', agent({ content: { image: { mediaUUID: 'u', url: '/u' } } }), false, false],
  ['what the user writes', ChatInAppMessage.pending('Bonjour', Temporal.Now.zonedDateTimeISO()), false, false],
])('%s is told apart', (_, message, isText, isQuestion) => {
  expect([message.isAgentTextMessage, message.isAgentQRMessage]).toEqual([isText, isQuestion]);
});

test('a conversation goes on after its last message', () => {
  const start = ChatInAppMessage.read({ startMessage: { id: 9, timestamp } });
  const empty = new ChatInAppConversation({
    conversationId: 'c',
    conversationToken: 't',
    isAnonymous: true,
    messages: [],
  });
  const started = empty.rebuild({ messages: [agent({ content }), start] });
  expect([empty.lastMessageId, empty.lastMessageTimeStamp]).toEqual([undefined, undefined]);
  expect(started.lastMessageId).toBe(9);
  expect(started.lastMessageTimeStamp?.epochMilliseconds).toBe(Date.parse(timestamp));
});

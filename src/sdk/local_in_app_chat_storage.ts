import { credentials } from '#/platform/credentials';
import { Lock } from '#/platform/lock';
import { service } from '#/platform/service';
import { ChatInAppConversation } from '#/sdk_model/home/chat_in_app_conversation';
import { deserialize, serialize } from '#/sdk_model/model';
import { log } from './log';

const prefix = 'in-app-chat_';

/** The conversations with agents. They lie with the secrets, as each holds the token that opens it. */
export class LocalInAppChatStorage {
  readonly #lock = new Lock();

  /** That of the account, then the one opened without an account. */
  async getCurrentConversations(accountId?: string): Promise<readonly ChatInAppConversation[]> {
    const all = [
      accountId === undefined ? undefined : await this.getConnectedChat(accountId),
      await this.getAnonymousChat(),
    ];
    return all.filter((conversation) => conversation !== undefined);
  }
  async getConnectedChat(id: string): Promise<ChatInAppConversation | undefined> {
    const json = await credentials().get(prefix + id);
    if (json === undefined) return undefined;
    try {
      return deserialize(ChatInAppConversation, JSON.parse(json));
    } catch {
      log('error', 'Could not decode stored value'); // without the error: it quotes the conversation
      return undefined;
    }
  }
  async getAnonymousChat(): Promise<ChatInAppConversation | undefined> {
    const names = (await credentials().names()).filter((name) => name.startsWith(prefix));
    const all = await Promise.all(names.map((name) => this.getConnectedChat(name.slice(prefix.length))));
    return all.find((conversation) => conversation?.isAnonymous);
  }

  addConversation(conversation: ChatInAppConversation): Promise<boolean> {
    return this.#lock.run(() => save(conversation));
  }
  /** Changes the conversation as it is by then; one that isn't stored stays so. */
  updateConversation(
    id: string,
    change: (conversation: ChatInAppConversation) => ChatInAppConversation,
  ): Promise<boolean> {
    return this.#lock.run(async () => {
      const stored = await this.getConnectedChat(id);
      return stored !== undefined && save(change(stored));
    });
  }
}

const save = (conversation: ChatInAppConversation) =>
  credentials().set({ [prefix + conversation.conversationId]: JSON.stringify(serialize(conversation)) });

export const localInAppChatStorage = service(() => new LocalInAppChatStorage());

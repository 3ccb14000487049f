import { appLifecycle } from '#/platform/app_lifecycle';
import { device } from '#/platform/device';
import { whenIdle } from '#/platform/idle';
import { Cubit } from '#/platform/state';

/** How many messages the passenger has yet to read: the badge of the account tab. */
export class BottomNavigationCubit extends Cubit<number> {
  /** The bar doesn't wait for it. */
  readonly #chat = whenIdle()
    .then(() => import('#/sdk/in_app_chat_sdk'))
    .then(({ inAppChatSdk }) => inAppChatSdk());
  #subscriptions: readonly (() => void)[] = [];

  constructor() {
    super(0);
    void this.#follow();
  }
  async #follow(): Promise<void> {
    const { onNewMessage, onAllMessagesWereRead } = await this.#chat;
    if (this.isClosed) return;
    this.#subscriptions = [
      appLifecycle().listen((state) => state === 'resumed' && void this.refreshNotifications()),
      onNewMessage.listen(() => void this.updateNotifications()),
      onAllMessagesWereRead.listen(() => this.emit(0)),
    ];
    await this.updateNotifications();
  }

  async updateNotifications(): Promise<void> {
    this.emit(await (await this.#chat).getUnreadMessagesCount());
  }
  /** Elsewhere push messages have brought the new ones while the app was away. */
  async refreshNotifications(): Promise<void> {
    if (device().platform === 'ios') await (await this.#chat).refreshConversations();
    await this.updateNotifications();
  }

  override close(): void {
    for (const unsubscribe of this.#subscriptions) unsubscribe();
    super.close();
  }
}

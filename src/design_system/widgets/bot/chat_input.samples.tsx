import { showSnackbar } from '#/design_system/widgets/components/snackbar';
import { ChatInput } from './chat_input';

export const BotSearchBar = () => (
  <ChatInput onSubmit={(text) => showSnackbar({ text })} onVoice={() => showSnackbar({ text: 'Voix' })} />
);

import { useState } from 'react';
import { Icon } from '#/design_system/widgets/icons/icon';
import { useRunning } from '#/design_system/widgets/utils/running';
import { i18n } from '#/i18n';
import css from './chat_input.module.css';

type Props = {
  onSubmit: (text: string) => void | Promise<void>;
  /** Turns to speaking, offered while nothing is written. */
  onVoice?: (() => void) | undefined;
};

/** Where a message to the bot or to an agent is written. */
export function ChatInput({ onSubmit, onVoice }: Props) {
  const [text, setText] = useState('');
  const [, run] = useRunning();
  const speaks = !text && !!onVoice;

  function submit() {
    if (!text) return onVoice?.();
    setText('');
    void run(() => onSubmit(text));
  }

  return (
    <form
      className={css.bar}
      onSubmit={(event) => {
        event.preventDefault();
        submit();
      }}
    >
      <div className={css.field} data-text={text || i18n('write_your_message')}>
        <textarea
          rows={1}
          value={text}
          aria-label={i18n('write_your_message')}
          placeholder={i18n('write_your_message')}
          autoCapitalize="off"
          enterKeyHint="send"
          onChange={(event) => setText(event.target.value)}
          onKeyDown={(event) => {
            if (event.key !== 'Enter' || event.shiftKey || event.nativeEvent.isComposing) return;
            event.preventDefault();
            submit();
          }}
        />
      </div>
      <button type="submit" aria-label={speaks ? i18n('bot_audio') : i18n('send')}>
        <Icon name={speaks ? 'Communication/micro' : 'Communication/send-message'} />
      </button>
    </form>
  );
}

import { useRef } from 'react';
import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import css from './search_bar.module.css';

type Props = {
  value: string;
  onChange: (value: string) => void;
  onSubmit: () => void;
  placeholder: string;
  autoFocus?: boolean;
  /** Adds a microphone, which gives way to a button that sends what is typed. */
  onMicro?: (() => void) | undefined;
};

/** The field of a search. It stays white in both themes. */
export function SearchBar({ value, onChange, onSubmit, placeholder, autoFocus = false, onMicro }: Props) {
  const input = useRef<HTMLInputElement>(null);
  const name = i18n('searchTextFieldPlaceholder');
  return (
    <form
      role="search"
      className={css.bar}
      onSubmit={(event) => {
        event.preventDefault();
        onSubmit();
      }}
    >
      <input
        ref={input}
        enterKeyHint="search"
        autoComplete="off"
        spellCheck={false}
        aria-label={name}
        {...{ value, placeholder, autoFocus }}
        onChange={(event) => onChange(event.target.value)}
      />
      {value && (
        <button
          type="button"
          className={css.clear}
          aria-label={i18n('formInput_cleanField', name)}
          onClick={() => {
            onChange('');
            input.current!.focus();
          }}
        >
          <Icon name="NavigationAndAction/remove_input" />
        </button>
      )}
      {!onMicro ? (
        !value && (
          <span className={css.action}>
            <Icon name="NavigationAndAction/search" />
          </span>
        )
      ) : value ? (
        <button type="submit" className={css.action} aria-label={i18n('search')}>
          <Icon name="Communication/send-message" />
        </button>
      ) : (
        <button type="button" className={css.action} aria-label={i18n('bot_open_srLabel')} onClick={onMicro}>
          <Icon name="Communication/micro" />
        </button>
      )}
    </form>
  );
}

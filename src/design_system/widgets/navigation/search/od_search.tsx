import { type ReactNode, useId, useLayoutEffect, useRef, useState } from 'react';
import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import css from './od_search.module.css';

export type Side = 'origin' | 'destination';

type Places = {
  origin: string | undefined;
  destination: string | undefined;
  /** Exchanges the two places. */
  onSwap?: (() => void) | undefined;
};

const labels = { origin: () => i18n('departure'), destination: () => i18n('arrival') };
const hints = {
  origin: () => i18n('odSearch_origin_hint_SrLabel'),
  destination: () => i18n('odSearch_destination_hint_SrLabel'),
};
const changes = {
  origin: () => i18n('accessibility_modify_origin_srLabel'),
  destination: () => i18n('accessibility_modify_destination_srLabel'),
};

type FieldsProps = Places & {
  /** The field whose places are being suggested. It takes the focus when it becomes that. */
  active?: Side | undefined;
  onChange: (side: Side, text: string) => void;
  onFocus?: ((side: Side) => void) | undefined;
};

/** Where from and where to, to be typed. */
export function OdFields({ active, onChange, onFocus, ...places }: FieldsProps) {
  const block = useRef<HTMLDivElement>(null);

  const field = (side: Side) => (
    <PlaceField
      side={side}
      text={places[side] ?? ''}
      isActive={active === side}
      onChange={(text) => onChange(side, text)}
      onFocus={() => onFocus?.(side)}
    />
  );

  function swap() {
    // The focus stays with the place that is being typed.
    const [origin, destination] = block.current!.querySelectorAll('input');
    if (document.activeElement === origin) destination!.focus();
    else if (document.activeElement === destination) origin!.focus();
    places.onSwap!();
  }

  return (
    <div ref={block}>
      <Block {...places} onSwap={places.onSwap && swap}>
        {field('origin')}
        {field('destination')}
      </Block>
    </div>
  );
}

type ButtonsProps = Places & {
  /** Opens the search for that place. */
  onPress?: ((side: Side) => void) | undefined;
};

/** Where from and where to, to be chosen elsewhere. */
export function OdButtons({ onPress, ...places }: ButtonsProps) {
  const button = (side: Side) => (
    <button type="button" className={css.place} disabled={!onPress} onClick={() => onPress?.(side)}>
      <span className={css.label}>{labels[side]()}</span> {places[side]}
      {onPress && <span className={css.hidden}> {changes[side]()}</span>}
    </button>
  );
  return (
    <Block {...places}>
      {button('origin')}
      {button('destination')}
    </Block>
  );
}

function Block({ origin, destination, onSwap, children }: Places & { children: ReactNode }) {
  const [turns, setTurns] = useState(0);
  const empty = i18n('accessibility_swapOd_defaultEmpty_SrLabel');
  return (
    <div className={css.block}>
      {children}
      <button
        type="button"
        className={css.swap}
        style={{ '--turns': turns }}
        aria-label={i18n('accessibility_swapOd_SrLabel', origin || empty, destination || empty)}
        disabled={!onSwap}
        onPointerDown={(event) => event.preventDefault()}
        onClick={() => {
          setTurns(turns + 1);
          onSwap!();
        }}
      >
        <Icon name="NavigationAndAction/roundtrip" />
      </button>
    </div>
  );
}

type FieldProps = {
  side: Side;
  text: string;
  isActive: boolean;
  onChange: (text: string) => void;
  onFocus: () => void;
};

function PlaceField({ side, text, isActive, onChange, onFocus }: FieldProps) {
  const id = useId();
  const input = useRef<HTMLInputElement>(null);
  useLayoutEffect(() => {
    if (isActive) input.current!.focus();
  }, [isActive]);

  return (
    <div className={css.place} data-active={isActive}>
      <label htmlFor={id} className={css.label}>
        {labels[side]()}
      </label>
      <div className={css.typed}>
        <input
          ref={input}
          id={id}
          value={text}
          placeholder={hints[side]()}
          autoComplete="off"
          autoCorrect="off"
          spellCheck={false}
          enterKeyHint="search"
          onChange={(event) => onChange(event.target.value)}
          onFocus={onFocus}
        />
        {text && (
          <button
            type="button"
            className={css.clear}
            aria-label={i18n('accessibility_inputPlace_clear')}
            onPointerDown={(event) => event.preventDefault()}
            onClick={() => onChange('')}
          >
            <Icon name="NavigationAndAction/remove_input" />
          </button>
        )}
      </div>
    </div>
  );
}

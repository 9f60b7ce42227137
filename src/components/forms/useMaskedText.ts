import { type RefObject, useLayoutEffect, useReducer, useRef } from 'react';
import type { TextInput } from 'react-native';
import { applyMask, changeMasked, countTyped, findCaret, type Mask, placeholderOf } from './mask';

type MaskedText = {
  value?: string | null;
  placeholder?: string;
  mask?: Mask;
  placeholderFillCharacter?: string;
  onChange: (formatted: string, raw: string) => void;
};

/** Exists in browsers only; phones keep the caret in place when the text is replaced. */
type Caret = {
  selectionStart?: number | null;
  setSelectionRange?: (start: number, end: number) => void;
};

/** The props that keep a text input's text inside a mask. */
export const useMaskedText = (
  input: RefObject<TextInput | null>,
  { value, placeholder, mask, placeholderFillCharacter = 'X', onChange }: MaskedText,
) => {
  const { formatted } = applyMask(value ?? '', mask);
  const typedAfterCaret = useRef<number>(undefined);
  const [, rerender] = useReducer((times: number) => times + 1, 0);

  useLayoutEffect(() => {
    if (!mask || typedAfterCaret.current === undefined) return;
    const place = findCaret(formatted, mask, typedAfterCaret.current);
    typedAfterCaret.current = undefined;
    (input.current as Caret | null)?.setSelectionRange?.(place, place);
  });

  return {
    value: formatted,
    placeholder: placeholder ?? (mask && placeholderOf(mask, placeholderFillCharacter)),
    onChangeText: (text: string) => {
      const caret = mask && (input.current as Caret | null)?.selectionStart;
      if (typeof caret === 'number') {
        typedAfterCaret.current = countTyped(text.slice(caret));
        rerender();
      }
      const change = changeMasked(formatted, text, mask);
      onChange(change.formatted, change.raw);
    },
  };
};

import { type Ref, useImperativeHandle, useRef } from 'react';
import type { TextInput } from 'react-native';

type BrowserInput = { setSelectionRange?: TextInput['setSelection'] };

/**
 * Shares a field's text input with the caller's ref, and adds `setSelection` in browsers, which
 * call it `setSelectionRange`.
 */
export const useFieldInput = (ref?: Ref<TextInput>) => {
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => {
    const element = input.current as TextInput;
    const { setSelectionRange } = element as BrowserInput;
    if (setSelectionRange) element.setSelection = setSelectionRange;
    return element;
  }, []);
  return { input, focus: () => input.current?.focus() };
};

import { type Ref, useImperativeHandle, useRef } from 'react';
import type { TextInput } from 'react-native';

type BrowserInput = { setSelectionRange?: TextInput['setSelection'] };

/**
 * The text input of a field, which the caller's reference holds as well. In a browser it can select
 * text, too, but under another name.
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

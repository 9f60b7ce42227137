import { type Ref, useRef } from 'react';
import type { TextInput, TextInputSelectionChangeEvent } from 'react-native';
import { useFieldInput } from '@/components/forms/useFieldInput';

/**
 * Keeps a press from putting the caret just behind one of a mask's fixed characters, where the delete
 * key would find nothing to delete. `places` are the caret's positions behind them.
 */
export const useCaretStop = (
  ref: Ref<TextInput> | undefined,
  length: number,
  places: readonly number[],
) => {
  const { input } = useFieldInput(ref);
  const former = useRef<number>(undefined);

  const onSelectionChange = ({ nativeEvent }: TextInputSelectionChangeEvent) => {
    const { start, end } = nativeEvent.selection;
    // The arrow keys have to get past it.
    const hasStepped = former.current === start - 1;
    former.current = start;
    if (start === end && places.includes(start) && start < length - 1 && !hasStepped) {
      input.current?.setSelection(start - 1, start - 1);
    }
  };

  return { ref: input, onSelectionChange };
};

import { useId, useRef } from 'react';

type Column = {
  name: string;
  labels: readonly string[];
  selected: number;
  rollTo: (index: number) => void;
  stopRolling: () => void;
};
type Key = { key: string; preventDefault: () => void };

/** Makes a column usable by keyboard and screen reader: the props for the column and its rows. */
export type UseColumnControls = (column: Column) => {
  column: object;
  row: (index: number) => { id?: string; role?: 'option' };
};

const PAGE = 5;
/** Keys pressed within this time, in milliseconds, belong to the same word. */
const TYPING_PAUSE = 1000;

/** To keyboard and screen reader the column is a list box: arrow keys and typing select a row. */
export const useColumnControls: UseColumnControls = ({
  name,
  labels,
  selected,
  rollTo,
  stopRolling,
}) => {
  const id = useId();
  const typed = useRef({ text: '', until: 0 });
  const last = labels.length - 1;

  const find = (character: string) => {
    const { text, until } = typed.current;
    const isSameWord = Date.now() < until;
    typed.current = {
      text: (isSameWord ? text : '') + character.toLowerCase(),
      until: Date.now() + TYPING_PAUSE,
    };
    return labels.findIndex((label) => label.toLowerCase().startsWith(typed.current.text));
  };

  const moves: Record<string, number> = {
    ArrowUp: selected - 1,
    ArrowDown: selected + 1,
    PageUp: selected - PAGE,
    PageDown: selected + PAGE,
    Home: 0,
    End: last,
  };
  const onKeyDown = (event: Key) => {
    const index = moves[event.key] ?? (event.key.length === 1 ? find(event.key) : undefined);
    if (index === undefined) return;
    event.preventDefault();
    if (index >= 0 || event.key in moves) rollTo(Math.min(Math.max(index, 0), last));
  };

  return {
    column: {
      role: 'listbox',
      'aria-label': name,
      'aria-activedescendant': `${id}${selected}`,
      tabIndex: 0,
      onKeyDown,
      onWheel: stopRolling,
    },
    row: (index) => ({ id: `${id}${index}`, role: 'option' }),
  };
};

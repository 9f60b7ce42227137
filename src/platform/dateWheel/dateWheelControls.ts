import { useId, useRef } from 'react';

type Column = {
  name: string;
  labels: readonly string[];
  selected: number;
  rollTo: (index: number) => void;
};
type Key = { key: string; preventDefault: () => void };

/** How people without a finger on the column use it: the props of the column and of its rows. */
export type UseColumnControls = (column: Column) => {
  column: object;
  row: (index: number) => { id?: string; role?: 'option' };
};

const PAGE = 5;
/** Milliseconds between the keys of one word. */
const TYPING_PAUSE = 1000;

/** A list of options to keyboard and screen reader: arrows and typing choose. */
export const useColumnControls: UseColumnControls = ({ name, labels, selected, rollTo }) => {
  const id = useId();
  const typed = useRef({ text: '', until: 0 });
  const last = labels.length - 1;

  const find = (character: string) => {
    const { text, until } = typed.current;
    const isGoingOn = Date.now() < until;
    typed.current = {
      text: (isGoingOn ? text : '') + character.toLowerCase(),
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
    },
    row: (index) => ({ id: `${id}${index}`, role: 'option' }),
  };
};

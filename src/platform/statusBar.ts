import type { BarStyles } from '@/config/appearance';

export interface StatusBarEntry {
  readonly barStyle: BarStyles;
  readonly backgroundColor: string;
  readonly hidden?: boolean;
}

/** The looks of the phone's status bar: the entry pushed last applies until it is popped. */
export interface StatusBarStack {
  readonly push: (entry: StatusBarEntry) => unknown;
  /** Takes what `push` answered. */
  readonly pop: (entry: unknown) => void;
}

/** A browser has no such bar. */
export const statusBar: StatusBarStack = { push: (entry) => entry, pop: () => {} };

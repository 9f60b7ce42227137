import type { BarStyles } from '@/config/appearance';

export interface StatusBarEntry {
  readonly barStyle: BarStyles;
  readonly backgroundColor: string;
  readonly hidden?: boolean;
}

/** The style of the status bar. The last pushed entry applies until it is popped. */
export interface StatusBarStack {
  readonly push: (entry: StatusBarEntry) => unknown;
  /** Takes the return value of `push`. */
  readonly pop: (entry: unknown) => void;
}

/** Browsers have no status bar. */
export const statusBar: StatusBarStack = { push: (entry) => entry, pop: () => {} };

import type { ReactElement, ReactNode } from 'react';
import type { Icon } from '@/theme/icons/toStyledIcon';

export type TabProps = {
  label: string;
  icon?: Icon;
  testID?: string;
  /** Drawn after the label. */
  extra?: ReactElement | null;
  /** The body. */
  children?: ReactNode;
};

/** Tells `Tabs` of one tab; by itself it draws nothing. */
export const Tab = (_tab: TabProps) => null;

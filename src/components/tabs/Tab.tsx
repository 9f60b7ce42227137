import type { ReactElement, ReactNode } from 'react';
import type { Icon } from '@/theme/icons/toStyledIcon';

export type TabProps = {
  label: string;
  icon?: Icon;
  testID?: string;
  /** Rendered after the label. */
  extra?: ReactElement | null;
  /** Shown below the tab bar while the tab is active. */
  children?: ReactNode;
};

/** Only holds the props of one tab for `Tabs`; it renders nothing itself. */
export const Tab = (_tab: TabProps) => null;

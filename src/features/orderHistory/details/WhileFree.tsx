import type { ReactNode } from 'react';
import { ScreenLoading } from '@/components/status/ScreenLoading';

/** Replaces an option by a spinner while it is being carried out. */
export const WhileFree = ({ isBusy, children }: { isBusy: boolean; children: ReactNode }) =>
  isBusy ? <ScreenLoading size="small" /> : children;

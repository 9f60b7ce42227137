import { type ComponentType, lazy, type PropsWithChildren, Suspense } from 'react';
import { styled } from '@/theme/styled';

/**
 * A screen whose code is loaded when it is first opened:
 *
 *   [Routes.SETTINGS]: lazyScreen(async () => (await import('@/features/menu/Settings')).Settings),
 */
export const lazyScreen = <Inputs extends object>(load: () => Promise<ComponentType<Inputs>>) =>
  lazy(async () => ({ default: await load() }));

/** What a navigator draws around each screen: an empty one until its code is there. */
export const withLoading = ({ children }: PropsWithChildren) => (
  <Suspense fallback={<Blank />}>{children}</Suspense>
);

const Blank = styled.View(({ theme }) => ({
  flex: 1,
  backgroundColor: theme.semantic.background.app,
}));

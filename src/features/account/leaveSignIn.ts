import { Routes } from '@/config/routes';
import { navigate } from '@/services/navigation';
import type { RedirectData } from './authParameters';

/** Opens the screen that asked for the sign-in, or the tabs. */
export const leaveSignIn = (redirectData?: RedirectData) =>
  navigate(...(redirectData ?? ([Routes.TABS_NAVIGATION] as const)));

/**
 * Does the same for a customer who has just signed in, unless the app waited for somebody else: the screen
 * and its parameters may be theirs.
 */
export const returnSignedIn = (
  customerId: number,
  awaitedId: number | null,
  redirectData?: RedirectData,
) => leaveSignIn(awaitedId === null || awaitedId === customerId ? redirectData : undefined);

import { Routes } from '@/config/routes';
import { navigate, navigationReference } from '@/services/navigation';
import type { RedirectData } from './authParameters';

/** Opens the screen that asked for the sign-in, or the tabs. */
export const leaveSignIn = (redirectData?: RedirectData) =>
  navigate(...(redirectData ?? ([Routes.TABS_NAVIGATION] as const)));

/** What lies below the sign-in. A screen keeps its parameters; those of a stack would open its first place again. */
const findPlaceBefore = (): RedirectData | undefined => {
  const routes = navigationReference.getRootState()?.routes ?? [];
  const place = routes[routes.findIndex(({ name }) => name === Routes.AUTH_NAVIGATION) - 1];
  return place && place.name !== Routes.WELCOME
    ? [place.name as Routes, place.state ? undefined : place.params]
    : undefined;
};

/**
 * Does the same for a customer who has just signed in. One whose sign-in had expired goes on where they were.
 * If the app waited for somebody else, the screen and its parameters may be theirs.
 */
export const returnSignedIn = (
  customerId: number,
  awaitedId: number | null,
  redirectData?: RedirectData,
) => {
  if (awaitedId === customerId) {
    leaveSignIn(redirectData ?? findPlaceBefore());
  } else {
    leaveSignIn(awaitedId === null ? redirectData : undefined);
  }
};

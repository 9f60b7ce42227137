import { useState } from 'react';
import { createStack } from '@/components/layout/createStack';
import { Routes } from '@/config/routes';
import { useSession } from '@/services/session/useSession';
import { OCDRHomePage } from './home/OCDRHomePage';
import { OCDRSignUp } from './home/OCDRSignUp';
import type { OneClickParameters } from './oneClickParameters';
import { OCDRRegularJourneys } from './regularJourneys/OCDRRegularJourneys';

const Screens = createStack<OneClickParameters>({
  [Routes.OCDR_SIGN_UP]: OCDRSignUp,
  [Routes.OCDR_HOME]: OCDRHomePage,
  [Routes.OCDR_REGULAR_JOURNEYS]: OCDRRegularJourneys,
});

/** One Click Delay Repay in the Menu tab: the home page, or the way to sign up. */
export const OCDRNavigation = () => {
  const { autoDrOptedIn } = useSession();
  const [first] = useState(autoDrOptedIn ? Routes.OCDR_HOME : Routes.OCDR_SIGN_UP);
  return <Screens initialRouteName={first} />;
};

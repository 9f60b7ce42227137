import { useState } from 'react';
import { Routes } from '@/config/routes';
import { OCDRHomePage } from '@/features/oneClickDelayRepay/home/OCDRHomePage';
import { OCDRSignUp } from '@/features/oneClickDelayRepay/home/OCDRSignUp';
import type { OneClickParameters } from '@/features/oneClickDelayRepay/oneClickParameters';
import { OCDRRegularJourneys } from '@/features/oneClickDelayRepay/regularJourneys/OCDRRegularJourneys';
import { useSession } from '@/services/session/useSession';
import { createStack } from './createStack';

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

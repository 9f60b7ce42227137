import { Routes } from '@/config/routes';
import { createStack } from './createStack';
import type { LiveParameters } from './liveParameters';
import { NotThereYet } from './NotThereYet';

export const LiveNavigation = createStack<LiveParameters>({
  [Routes.LIVE_MAIN]: NotThereYet,
  [Routes.LIVE_JOURNEY_INFO]: NotThereYet,
  [Routes.LIVE_CALLING_POINTS]: NotThereYet,
});

import { Routes } from '@/config/routes';
import type { LiveParameters } from '@/features/live/liveParameters';
import { createStack } from './createStack';
import { NotThereYet } from './NotThereYet';

export const LiveNavigation = createStack<LiveParameters>({
  [Routes.LIVE_MAIN]: NotThereYet,
  [Routes.LIVE_JOURNEY_INFO]: NotThereYet,
  [Routes.LIVE_CALLING_POINTS]: NotThereYet,
});

import { Routes } from '@/config/routes';
import { DRCMain } from '@/features/digitalRailcards/hub/DRCMain';
import type { RailcardsParameters } from '@/features/digitalRailcards/railcardsParameters';
import { createStack } from './createStack';
import { NotThereYet } from './NotThereYet';

export const DigitalRailcardsNavigation = createStack<RailcardsParameters>({
  [Routes.DRC_MAIN]: DRCMain,
  [Routes.DRC_ORDERING]: NotThereYet,
});

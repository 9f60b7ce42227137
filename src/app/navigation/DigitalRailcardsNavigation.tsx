import { Routes } from '@/config/routes';
import { DRCOrdering } from '@/features/digitalRailcards/catalogue/DRCOrdering';
import { DRCMain } from '@/features/digitalRailcards/hub/DRCMain';
import type { RailcardsParameters } from '@/features/digitalRailcards/railcardsParameters';
import { createStack } from './createStack';

export const DigitalRailcardsNavigation = createStack<RailcardsParameters>({
  [Routes.DRC_MAIN]: DRCMain,
  [Routes.DRC_ORDERING]: DRCOrdering,
});

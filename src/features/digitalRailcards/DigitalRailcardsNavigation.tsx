import { createStack } from '@/components/layout/createStack';
import { Routes } from '@/config/routes';
import { DRCOrdering } from './catalogue/DRCOrdering';
import { DRCMain } from './hub/DRCMain';
import type { RailcardsParameters } from './railcardsParameters';

export const DigitalRailcardsNavigation = createStack<RailcardsParameters>({
  [Routes.DRC_MAIN]: DRCMain,
  [Routes.DRC_ORDERING]: DRCOrdering,
});

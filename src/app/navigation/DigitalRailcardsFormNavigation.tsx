import { Routes } from '@/config/routes';
import type { RailcardFormParameters } from '@/features/digitalRailcards/railcardsParameters';
import { createStack } from './createStack';
import { NotThereYet } from './NotThereYet';

/** The form for a new or renewed railcard, shown over the tabs. */
export const DigitalRailcardsFormNavigation = createStack<RailcardFormParameters>({
  [Routes.DRC_CARDHOLDER_INFO]: NotThereYet,
  [Routes.DRC_AGE_VALIDATION_CHOICE]: NotThereYet,
  [Routes.DRC_AGE_VALIDATION_DOCUMENT]: NotThereYet,
  [Routes.DRC_PHOTO]: NotThereYet,
  [Routes.DRC_ORDER_CONFIRMATION]: NotThereYet,
  [Routes.DRC_PAYMENT]: NotThereYet,
});

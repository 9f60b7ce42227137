import { Routes } from '@/config/routes';
import { AgeValidationChoice } from '@/features/digitalRailcards/form/AgeValidationChoice';
import { AgeValidationDocument } from '@/features/digitalRailcards/form/AgeValidationDocument';
import { CardholderInfo } from '@/features/digitalRailcards/form/CardholderInfo';
import { DRCOrderConfirmation } from '@/features/digitalRailcards/form/DRCOrderConfirmation';
import { DRCPhoto } from '@/features/digitalRailcards/form/DRCPhoto';
import { DRCPayment } from '@/features/digitalRailcards/payment/DRCPayment';
import type { RailcardFormParameters } from '@/features/digitalRailcards/railcardsParameters';
import { createStack } from './createStack';

/** The form for a new or renewed railcard, shown over the tabs. */
export const DigitalRailcardsFormNavigation = createStack<RailcardFormParameters>({
  [Routes.DRC_CARDHOLDER_INFO]: CardholderInfo,
  [Routes.DRC_AGE_VALIDATION_CHOICE]: AgeValidationChoice,
  [Routes.DRC_AGE_VALIDATION_DOCUMENT]: AgeValidationDocument,
  [Routes.DRC_PHOTO]: DRCPhoto,
  [Routes.DRC_ORDER_CONFIRMATION]: DRCOrderConfirmation,
  [Routes.DRC_PAYMENT]: DRCPayment,
});

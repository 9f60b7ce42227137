import { createStack } from '@/components/layout/createStack';
import { Routes } from '@/config/routes';
import { DRCPayment } from '../payment/DRCPayment';
import type { RailcardFormParameters } from '../railcardsParameters';
import { AgeValidationChoice } from './AgeValidationChoice';
import { AgeValidationDocument } from './AgeValidationDocument';
import { CardholderInfo } from './CardholderInfo';
import { DRCOrderConfirmation } from './DRCOrderConfirmation';
import { DRCPhoto } from './DRCPhoto';

/** The form for a new or renewed railcard, shown over the tabs. */
export const DigitalRailcardsFormNavigation = createStack<RailcardFormParameters>({
  [Routes.DRC_CARDHOLDER_INFO]: CardholderInfo,
  [Routes.DRC_AGE_VALIDATION_CHOICE]: AgeValidationChoice,
  [Routes.DRC_AGE_VALIDATION_DOCUMENT]: AgeValidationDocument,
  [Routes.DRC_PHOTO]: DRCPhoto,
  [Routes.DRC_ORDER_CONFIRMATION]: DRCOrderConfirmation,
  [Routes.DRC_PAYMENT]: DRCPayment,
});

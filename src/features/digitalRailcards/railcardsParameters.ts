import type { Routes } from '@/config/routes';
import type { CustomerDRC } from './railcardRecords';

/** The customer's railcards and those on sale, in the Menu tab. */
export type RailcardsParameters = {
  /** The railcard to put on this phone as soon as it is listed. */
  [Routes.DRC_MAIN]: { assignToDeviceRailcardId?: string | number } | undefined;
  [Routes.DRC_ORDERING]: undefined;
};

/** Buying or renewing a railcard, over the tabs. What its steps collect lies in the store. */
export type RailcardFormParameters = {
  [Routes.DRC_CARDHOLDER_INFO]: undefined;
  [Routes.DRC_AGE_VALIDATION_CHOICE]: undefined;
  [Routes.DRC_AGE_VALIDATION_DOCUMENT]: undefined;
  [Routes.DRC_PHOTO]: undefined;
  [Routes.DRC_ORDER_CONFIRMATION]: { email?: string } | undefined;
  [Routes.DRC_PAYMENT]: undefined;
};

export type RailcardPresentationParameters = { railcard: CustomerDRC };

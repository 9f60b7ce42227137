import { Routes } from '@/config/routes';
import {
  type SetUpParameters,
  setUpDefaults,
} from '@/features/oneClickDelayRepay/oneClickParameters';
import { OCDRSetupAddressSelection } from '@/features/oneClickDelayRepay/setUp/OCDRSetupAddressSelection';
import { OCDRSetupCompensationMethods } from '@/features/oneClickDelayRepay/setUp/OCDRSetupCompensationMethods';
import { OCDRSetupManualAddress } from '@/features/oneClickDelayRepay/setUp/OCDRSetupManualAddress';
import { OCDRSetupNotificationPreferences } from '@/features/oneClickDelayRepay/setUp/OCDRSetupNotificationPreferences';
import { createStack } from './createStack';

/** Signs up for One Click Delay Repay, or changes one setting, over the tabs. */
export const SetupOCDRNavigation = createStack<SetUpParameters>(
  {
    [Routes.OCDR_SETUP_NOTIFICATION_PREFERENCES]: OCDRSetupNotificationPreferences,
    [Routes.OCDR_SETUP_COMPENSATION_METHODS]: OCDRSetupCompensationMethods,
    [Routes.OCDR_SETUP_ADDRESS_SELECTION]: OCDRSetupAddressSelection,
    [Routes.OCDR_SETUP_ADDRESS_MANUAL]: OCDRSetupManualAddress,
  },
  {},
  {},
  setUpDefaults,
);

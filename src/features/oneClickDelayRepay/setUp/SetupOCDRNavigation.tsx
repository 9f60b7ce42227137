import { createStack } from '@/components/layout/createStack';
import { Routes } from '@/config/routes';
import { type SetUpParameters, setUpDefaults } from '../oneClickParameters';
import { OCDRSetupAddressSelection } from './OCDRSetupAddressSelection';
import { OCDRSetupCompensationMethods } from './OCDRSetupCompensationMethods';
import { OCDRSetupManualAddress } from './OCDRSetupManualAddress';
import { OCDRSetupNotificationPreferences } from './OCDRSetupNotificationPreferences';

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

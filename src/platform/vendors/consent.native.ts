import { Usercentrics } from '@usercentrics/react-native-sdk';
import type { ConsentManagement } from './consent';
import { hasModule } from './hasModule';
import { localConsentManagement } from './local/consent';

const service: ConsentManagement = {
  configure: (settingsId) => Usercentrics.configure({ settingsId }),
  getStatus: () => Usercentrics.status(),
  showFirstLayer: () => Usercentrics.showFirstLayer(),
  showSecondLayer: () => Usercentrics.showSecondLayer(),
};

export const consentManagement = hasModule('RNUsercentricsModule')
  ? service
  : localConsentManagement;

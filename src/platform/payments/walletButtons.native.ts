import { requireNativeComponent } from 'react-native';
import { isIOS } from '../system';
import type { WalletButtonViewProps, WalletButtonViews } from './walletButtons';

const load = (name: keyof WalletButtonViews) => requireNativeComponent<WalletButtonViewProps>(name);

export const walletButtonViews: WalletButtonViews = isIOS()
  ? {
      ApplePayDarkButton: load('ApplePayDarkButton'),
      ApplePayLightButton: load('ApplePayLightButton'),
    }
  : {
      GooglePayButtonImage: load('GooglePayButtonImage'),
      GooglePayLightButtonImage: load('GooglePayLightButtonImage'),
    };

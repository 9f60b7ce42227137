import '@/platform/fonts';
import '@/platform/presses';
// These two listen from the start for the link that opens the app.
import '@/platform/screenAddresses';
import '@/platform/vendors/attribution';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { storeBackupCouponFromClosedState } from '@/features/tickets/backupCoupons';
import { setBackgroundMessageHandler } from '@/platform/notifications/backgroundMessages';
import { Root } from './Root';

setBackgroundMessageHandler(storeBackupCouponFromClosedState);
// Starts the app in a browser; phones ask for it by its name.
registerRootComponent(Root);
AppRegistry.registerComponent('Norvella', () => Root);

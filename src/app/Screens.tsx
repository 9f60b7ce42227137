import { memo } from 'react';
import { NFCListener } from '@/features/smartcards/NFCListener';
import { GestureRoot } from '@/platform/gestureRoot';
import { SafeAreaProvider } from '@/platform/safeArea';
import { AppInitializer } from './initializer/AppInitializer';
import { NavigationContainer } from './navigation/NavigationContainer';
import { RootNavigation } from './navigation/RootNavigation';
import { routingInstrumentation } from './startUp/routingInstrumentation';

/** Drawn again for reasons of their own only, whatever happens above them. */
export const Screens = memo(() => (
  <GestureRoot>
    <SafeAreaProvider>
      <NavigationContainer routingInstrumentation={routingInstrumentation}>
        <AppInitializer>
          <NFCListener>
            <RootNavigation />
          </NFCListener>
        </AppInitializer>
      </NavigationContainer>
    </SafeAreaProvider>
  </GestureRoot>
));

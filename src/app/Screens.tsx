import { memo } from 'react';
import { NFCListener } from '@/features/smartcards/NFCListener';
import { AppInitializer } from './initializer/AppInitializer';
import { NavigationContainer } from './navigation/NavigationContainer';
import { RootNavigation } from './navigation/RootNavigation';
import { routingInstrumentation } from './startUp/routingInstrumentation';

/** Drawn again for reasons of their own only, whatever happens above them. */
export const Screens = memo(() => (
  <NavigationContainer routingInstrumentation={routingInstrumentation}>
    <AppInitializer>
      <NFCListener>
        <RootNavigation />
      </NFCListener>
    </AppInitializer>
  </NavigationContainer>
));

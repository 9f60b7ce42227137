import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { App } from './src/app/App';

// Starts the app in a browser; phones ask for it by its name.
registerRootComponent(App);
AppRegistry.registerComponent('Norvella', () => App);

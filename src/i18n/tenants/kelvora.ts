import { ownBrandMessages } from './brand';

export const messages = {
  ...ownBrandMessages('Kelvora'),
  'homeScreen.sr.welcome': 'Welcome to the kelvora norvella app',
};

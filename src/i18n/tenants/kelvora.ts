import { ownBrandMessages } from './brand';

export const tables = [
  {
    ...ownBrandMessages('Kelvora'),
    'homeScreen.sr.welcome': 'Welcome to the kelvora norvella app',
  },
] as const;

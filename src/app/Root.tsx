import { enableMapSet } from 'immer';
import { Config } from '@/config/Config';
import { withDictionaryProvider } from '@/i18n/DictionaryProvider';
import { splash } from '@/platform/splash';
import { crashReporting } from '@/platform/vendors/crashReporting';
import { App } from './App';
import { connectApp } from './connectApp';
import { withFirstOpening } from './withFirstOpening';
import { withServerData } from './withServerData';
import { withStoreAndThemeProvider } from './withStoreAndThemeProvider';

splash.keep();
enableMapSet();
connectApp();

/** What the phone draws when the app starts. */
export const Root = withFirstOpening(
  withStoreAndThemeProvider(
    withDictionaryProvider(
      withServerData(Config.environmentType === 'DEV' ? App : crashReporting.wrapRoot(App)),
    ),
  ),
);

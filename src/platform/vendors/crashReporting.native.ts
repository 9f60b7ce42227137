import * as Sentry from '@sentry/react-native';
import type { ComponentType } from 'react';
import type { CrashReporting } from './crashReporting';
import { hasModule } from './hasModule';
import { localCrashReporting } from './local/crashReporting';

type Integration = ReturnType<typeof Sentry.reactNavigationIntegration>;

const service: CrashReporting = {
  start: ({ navigationIntegration, shouldCreateSpanForRequest, ...settings }) =>
    Sentry.init({
      ...settings,
      integrations: [
        navigationIntegration as Integration,
        Sentry.reactNativeTracingIntegration({ shouldCreateSpanForRequest }),
      ],
    }),
  captureException: (error, context) => {
    Sentry.captureException(error, context);
  },
  captureMessage: (text, context) => {
    Sentry.captureMessage(text, context);
  },
  setUser: (user) => Sentry.setUser(user),
  setTags: (tags) => Sentry.setTags(tags),
  createNavigationIntegration: (options) => Sentry.reactNavigationIntegration(options),
  wrapRoot: <Props extends object>(root: ComponentType<Props>) =>
    Sentry.wrap(root as ComponentType<Record<string, unknown>>) as ComponentType<Props>,
};

export const crashReporting = hasModule('RNSentry') ? service : localCrashReporting;

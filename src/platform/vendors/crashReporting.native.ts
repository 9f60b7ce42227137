import * as Sentry from '@sentry/react-native';
import type { ComponentType } from 'react';
import type { CrashReporting } from './crashReporting';
import { hasModule } from './hasModule';
import { localCrashReporting } from './local/crashReporting';

type Integration = ReturnType<typeof Sentry.reactNavigationIntegration>;

const withheld = /^(arguments|http\.(query|fragment))$/;

/**
 * The service keeps every address that is asked for, written to the console or named by an error. What
 * follows the path may be bank details or a token, and so may the objects that the console was given.
 */
const clean = <Told>(told: Told): Told =>
  told &&
  JSON.parse(
    JSON.stringify(told, (name, value) => {
      if (withheld.test(name)) {
        return undefined;
      }
      return typeof value === 'string' ? value.replace(/(:\/\/[^\s?#]*)[?#]\S*/g, '$1') : value;
    }),
  );

const privacy = {
  beforeBreadcrumb: ({ data, message, ...note }: Sentry.Breadcrumb) => ({
    ...note,
    message: clean(message),
    data: clean(data),
  }),
  beforeSend: <Report extends Sentry.Event>(report: Report) => ({
    ...report,
    message: clean(report.message),
    exception: clean(report.exception),
    extra: clean(report.extra),
  }),
  beforeSendTransaction: <Trace extends Sentry.Event>(trace: Trace) => {
    for (const span of trace.spans ?? []) {
      span.data = clean(span.data);
    }
    return trace;
  },
  /** iPhones would note each request once more, with its query. */
  enableNetworkBreadcrumbs: false,
};

const service: CrashReporting = {
  start: ({ navigationIntegration, shouldCreateSpanForRequest, ...settings }) =>
    Sentry.init({
      ...settings,
      ...privacy,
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

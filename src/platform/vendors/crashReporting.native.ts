import * as Sentry from '@sentry/react-native';
import type { ComponentType } from 'react';
import type { CrashReporting } from './crashReporting';
import { hasModule } from './hasModule';
import { localCrashReporting } from './local/crashReporting';

type Integration = ReturnType<typeof Sentry.reactNavigationIntegration>;
type Data = Readonly<Record<string, unknown>>;

/** The service notes every request with its address, whose query may hold bank details or a token. */
const withoutQuery = ({ 'http.query': _query, 'http.fragment': _fragment, ...data }: Data) =>
  Object.fromEntries(
    Object.entries(data).map(([name, value]) => [
      name,
      /^(http\.)?url$/.test(name) ? `${value}`.replace(/\?.*/s, '') : value,
    ]),
  );

const privacy = {
  beforeBreadcrumb: ({ data, ...note }: Sentry.Breadcrumb) => ({
    ...note,
    data: data && withoutQuery(data),
  }),
  beforeSendTransaction: <Trace extends Sentry.Event>(trace: Trace) => {
    for (const span of trace.spans ?? []) {
      span.data = withoutQuery(span.data) as typeof span.data;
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

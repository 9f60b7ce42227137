import { Config } from '@/config/Config';
import { applicationVersion, buildNumber } from '@/platform/installation';
import {
  crashReporting,
  type NavigationIntegration,
  type ReportContext,
} from '@/platform/vendors/crashReporting';

const isTracedAddress = (address: string) =>
  address.includes('localhost') || address.startsWith('/') || address.startsWith('https://');

/** Nothing is sent before this call. */
export const initSentry = (
  environment: string,
  navigationIntegration: NavigationIntegration,
  brand: string,
) => {
  crashReporting.start({
    dsn: Config.sentryDsn,
    release: `${Config.bundleIdentifier}@${applicationVersion}+${buildNumber}`,
    dist: buildNumber,
    environment,
    attachStacktrace: true,
    tracesSampleRate: 1,
    navigationIntegration,
    shouldCreateSpanForRequest: isTracedAddress,
  });
  crashReporting.setTags({ Brand: brand });
};

/** A failure to report something must not affect the caller. */
const ignoreErrors =
  <Given extends readonly unknown[]>(report: (...given: Given) => void) =>
  (...given: Given) => {
    try {
      report(...given);
    } catch {
      // The report is lost.
    }
  };

export const captureException = ignoreErrors((error: unknown, context?: ReportContext) =>
  crashReporting.captureException(error, context),
);

export const captureMessage = ignoreErrors((text: string, context?: ReportContext) =>
  crashReporting.captureMessage(text, context),
);

/** Null for a guest. */
export const setCrashReportUser = ignoreErrors((customerId: number | string | null) =>
  crashReporting.setUser(customerId === null ? null : { id: `${customerId}` }),
);

/** Added to all later reports. */
export const setCrashReportTags = ignoreErrors(
  (tags: Readonly<Record<string, string | number | boolean>>) => crashReporting.setTags(tags),
);

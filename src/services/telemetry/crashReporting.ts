import { Config } from '@/config/Config';
import { applicationVersion, buildNumber } from '@/platform/installation';
import {
  crashReporting,
  type NavigationIntegration,
  type ReportContext,
} from '@/platform/vendors/crashReporting';

const isTracedAddress = (address: string) =>
  address.includes('localhost') || address.startsWith('/') || address.startsWith('https://');

/** Starts the client; until then nothing is sent. */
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

/** Whoever reports something goes on, whatever becomes of the report. */
const quietly =
  <Given extends readonly unknown[]>(report: (...given: Given) => void) =>
  (...given: Given) => {
    try {
      report(...given);
    } catch {
      // The report is lost.
    }
  };

export const captureException = quietly((error: unknown, context?: ReportContext) =>
  crashReporting.captureException(error, context),
);

export const captureMessage = quietly((text: string, context?: ReportContext) =>
  crashReporting.captureMessage(text, context),
);

/** Null while nobody is signed in. */
export const setCrashReportUser = quietly((customerId: number | string | null) =>
  crashReporting.setUser(customerId === null ? null : { id: `${customerId}` }),
);

/** Each later report carries them. */
export const setCrashReportTags = quietly(
  (tags: Readonly<Record<string, string | number | boolean>>) => crashReporting.setTags(tags),
);

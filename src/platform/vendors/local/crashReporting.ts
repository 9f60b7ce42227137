import type { CrashReporting, ReportContext } from '../crashReporting';
import { createLocalService } from '../outsideCalls';

const service = createLocalService('crashReporting');
let isStarted = false;

/** Logs reports for developers even without consent. */
const report = (operation: string, subject: unknown, context?: ReportContext) =>
  service.take(isStarted ? operation : `${operation} (not sent)`, subject, context);

export const localCrashReporting: CrashReporting = {
  start: (settings) => {
    service.take('start', settings);
    isStarted = true;
  },
  captureException: (error, context) => report('captureException', error, context),
  captureMessage: (text, context) => report('captureMessage', text, context),
  setUser: (user) => service.take('setUser', user),
  setTags: (tags) => service.take('setTags', tags),
  createNavigationIntegration: () => ({ registerNavigationContainer: () => {} }),
  wrapRoot: (root) => root,
};

import { Config } from '@/config/Config';
import { crashReporting } from '@/platform/vendors/crashReporting';

/** Tells crash reports which screen was open; the navigation container registers with it. */
export const routingInstrumentation = crashReporting.createNavigationIntegration({
  enableTimeToInitialDisplay: true,
  routeChangeTimeoutMs: Config.environmentType === 'DEV' ? 10_000 : 5000,
});

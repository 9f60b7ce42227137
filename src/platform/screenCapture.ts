import { createLocalService } from './vendors/outsideCalls';

/**
 * Whether screenshots and recordings show the app. Each screen blocks and allows under a name of its own; all
 * must allow before they are possible again.
 */
export interface ScreenCapture {
  readonly block: (screen: string) => Promise<void>;
  readonly allow: (screen: string) => Promise<void>;
}

const service = createLocalService('screenCapture');

/** Pages cannot block screenshots. */
export const screenCapture: ScreenCapture = {
  block: async (screen) => service.take('block', screen),
  allow: async (screen) => service.take('allow', screen),
};

import { createLocalService } from './vendors/outsideCalls';

/** How bright the screen is while the app is in front, from 0 to 1. */
export interface Brightness {
  readonly getLevel: () => Promise<number>;
  readonly setLevel: (level: number) => Promise<void>;
}

const service = createLocalService('brightness');
let current = 0.5;

/** Pages cannot change the screen's brightness. */
export const brightness: Brightness = {
  getLevel: async () => current,
  setLevel: async (level) => {
    service.take('setLevel', level);
    current = level;
  },
};

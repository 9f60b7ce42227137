import environment from 'build-environment';
import { keepFirst } from './keepFirst';

/** Such as "3.0.17". */
export const applicationVersion: string = environment.APP_VERSION;

/** There are no build numbers in a browser. */
export const buildNumber: string = '0';

/** Phones have an id for all apps of one vendor, which survives reinstalling the app. */
export type GetDeviceUniqueId = () => Promise<string>;

export const getDeviceUniqueId: GetDeviceUniqueId = () =>
  keepFirst('device_unique_id', () => crypto.randomUUID());

export type GetFirstInstallTime = () => Promise<Date>;

export const getFirstInstallTime: GetFirstInstallTime = async () =>
  new Date(await keepFirst('first_install_time', () => new Date().toISOString()));

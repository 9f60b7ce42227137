import environment from 'build-environment';
import { keepFirst } from './keepFirst';

/** Such as "3.0.17". */
export const applicationVersion: string = environment.APP_VERSION;

/** A browser has no builds. */
export const buildNumber: string = '0';

/** A phone has an id of its own for this maker's apps, which outlives the installation. */
export type GetDeviceUniqueId = () => Promise<string>;

export const getDeviceUniqueId: GetDeviceUniqueId = () =>
  keepFirst('device_unique_id', () => crypto.randomUUID());

export type GetFirstInstallTime = () => Promise<Date>;

export const getFirstInstallTime: GetFirstInstallTime = async () =>
  new Date(await keepFirst('first_install_time', () => new Date().toISOString()));

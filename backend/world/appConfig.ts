import { AppTenants } from '@/config/tenants';

/**
 * What the back end tells the app about itself. Tests and developers may change the object
 * directly.
 */
export type AppConfiguration = {
  /** Older versions must be updated before use. */
  minimumVersion: string;
  /** If there are any, the app offers an optional update with these texts. */
  warnings: string[];
  /** The text shown while the service is down for maintenance. */
  maintenance?: string;
  /** Only the values that differ from the tenant's defaults. */
  features: Record<string, boolean>;
  config: { [name: string]: unknown; documents?: object };
};

const parts = (version: string) => version.split('.').map(Number);

export const isOlder = (version: string, than: string) => {
  const own = parts(version);
  const other = parts(than);
  const differing = other.findIndex((part, index) => part !== (own[index] ?? 0));
  return differing >= 0 && (own[differing] ?? 0) < (other[differing] ?? 0);
};

export const createAppConfigurations = () => {
  const initial = (): AppConfiguration => ({
    minimumVersion: '1.0.0',
    warnings: [],
    features: {},
    config: {},
  });
  return Object.fromEntries(
    Object.values(AppTenants).map((tenant) => [tenant, initial()]),
  ) as Record<AppTenants, AppConfiguration>;
};

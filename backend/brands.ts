import { AppTenants } from '@/config/tenants';
import { readEnvironment } from '../configs/environment';

const settings = Object.values(AppTenants).map((tenant) => {
  const environment: Record<string, string | undefined> = readEnvironment({
    ...process.env,
    APP_TENANT: tenant,
    APP_ENV: 'dev',
  });
  return {
    tenant,
    brandId: environment.X_BRAND_ID,
    accessToken: environment.API_ACCESS_TOKEN,
    trainLocationKey: environment.VOZOVU_DEZ_API_KEY,
  };
});

/** Some requests send the brand's id, others the tenant's key. */
export const tenantOfBrand = (brand: string | undefined) =>
  settings.find(({ tenant, brandId }) => brand === tenant || brand === brandId)?.tenant;

/** Whether the token belongs to a development build, of any tenant. */
export const isAccessToken = (token: string | undefined) =>
  settings.some(({ accessToken }) => accessToken === token);

export const isTrainLocationKey = (key: string | undefined) =>
  key !== undefined && settings.some(({ trainLocationKey }) => trainLocationKey === key);

import environment from 'build-environment';
import type { AppTenants } from './tenants';

/** Stations are given by CRS code. */
export type TenantConfig = {
  /** Channels of local notifications; all notifications use the first one. */
  readonly channels: readonly { channelId: string; channelName: string }[];
  readonly enableMergingProductsAndPromotionsForRegistration?: boolean;
  /** Station groups that the common-journey search offers, although it excludes all others. */
  readonly includedGroupStationInCMJSearchNlcs?: readonly number[];
  readonly journeyPlannerStations?: readonly string[];
  readonly stationsWidgetDefaultPinnedStations?: readonly string[];
  readonly alertsStations?: readonly string[];
  readonly commonJourneysWidgetDefaultPinnedJourneys?: readonly (readonly [string, string])[];
  readonly delayRepayStations?: readonly string[];
  readonly todCollectionStations?: readonly string[];
};

const channels = [{ channelId: 'default-channel', channelName: 'Default channel' }];

const LONDON_STATIONS_NLC = 1072;
const networkTenant: TenantConfig = {
  channels,
  includedGroupStationInCMJSearchNlcs: [LONDON_STATIONS_NLC],
};

// Southend Victoria, Prittlewell, Southend Airport and Rochford: the tenant's own line.
const [terminus, second, third, fourth] = ['SOV', 'PRL', 'SIA', 'RFD'] as const;
const ownLine = [terminus, second, third, fourth];

export const tenantConfigs: Readonly<Record<AppTenants, TenantConfig>> = {
  kelvora: { ...networkTenant, enableMergingProductsAndPromotionsForRegistration: true },
  fennavar: networkTenant,
  quindle: networkTenant,
  orvane: networkTenant,
  velmoor: networkTenant,
  pemberlo: {
    channels,
    journeyPlannerStations: ownLine,
    stationsWidgetDefaultPinnedStations: ownLine,
    alertsStations: ownLine,
    commonJourneysWidgetDefaultPinnedJourneys: [
      [second, terminus],
      [fourth, terminus],
      [third, terminus],
      [third, second],
      [fourth, second],
      [fourth, third],
    ],
    delayRepayStations: ownLine,
    todCollectionStations: ownLine,
  },
};

export const TenantConfig = tenantConfigs[environment.APP_TENANT];

/*
 * Builds the settings that each tenant starts with. `getDocuments` derives links from the address
 * of a site, `getDefaults` puts them among the shared values, and `defaultConfigState` adjusts the
 * result for each tenant. The settings slice later lays the back end's values over the entry of
 * the running tenant. That merge goes through the keys of the defaults, so a key's presence here
 * decides whether the back end can set it.
 */
import { BEST_FARE_FINDER_DEFAULT_NLC } from '@/config/home';
import { AppTenants } from '@/config/tenants';
import { Timeouts } from '@/config/timeouts';

const KELVORA_SITE = 'https://www.kelvora.example';
const QUINDLE_SITE = 'https://www.quindle.example';

/**
 * The site must come without a trailing slash, as each path begins with one. The magazine's
 * addresses do not depend on the site.
 */
const getDocuments = (site: string) => ({
  accessibleDocumentLeafletPdfUrl: `${site}/documents/accessible-travel-leaflet.pdf`,
  accessibleDocumentLeafletPdfEasyReadUrl: `${site}/documents/accessible-travel-leaflet-easy-read.pdf`,
  accessibleDocumentPolicyPdfUrl: `${site}/documents/accessible-travel-policy.pdf`,
  accessibleDocumentPolicyPdfEasyReadUrl: `${site}/documents/accessible-travel-policy-easy-read.pdf`,
  accessibleDocumentRollingStockUrl: `${site}/documents/rolling-stock.pdf`,
  accessibleWordLargePrintAudioUrl: `${site}/accessible-travel/other-formats`,
  prioritySeatMoreInfoUrl: `${site}/documents/priority-seat-card.pdf`,
  magazine: {
    description: 'The latest edition of Wayfold, our passenger magazine.',
    imageUrl: 'https://www.wayfold.example/latest/cover.jpg',
    srTitle: 'Tap to read the latest edition of our Wayfold magazine.',
    title: 'Wayfold magazine',
    url: 'https://www.wayfold.example/latest/wayfold.pdf',
    screenToNavigate: '',
  },
});

/** Settings that the back end can change in installed apps, besides the feature flags. */
export interface AppConfiguration {
  /** In milliseconds, like the interval. */
  readonly apiTimeoutInMilliseconds: number;
  readonly commonJourneysWidgetRefreshInterval: number;
  /**
   * Derived from `getDocuments`, so a link added there becomes part of this type by itself.
   */
  readonly documents: Readonly<ReturnType<typeof getDocuments>>;
  /**
   * Where a tenant's defaults lack this, a value sent by the back end is dropped, not added.
   */
  readonly webchat?: { readonly url: string };
  /** HTML text that may end with a link. */
  readonly smartcard: { readonly warningAtScanning: string };
  readonly bestFareFinder?: {
    readonly defaultNumberOfResults: number;
    readonly defaultNLC: string;
  };
}

const getDefaults = (site: string): AppConfiguration => ({
  apiTimeoutInMilliseconds: Timeouts.DEFAULT_REQUEST_TIMEOUT,
  commonJourneysWidgetRefreshInterval: Timeouts.DEFAULT_COMMON_JOURNEYS_WIDGET_REFRESH_INTERVAL,
  documents: getDocuments(site),
  webchat: { url: '' },
  smartcard: { warningAtScanning: '' },
  bestFareFinder: { defaultNumberOfResults: 4, defaultNLC: BEST_FARE_FINDER_DEFAULT_NLC },
});

/**
 * Takes the two keys out altogether. Setting them to undefined would not do: the merge would still
 * find the keys and accept values for them.
 */
const { webchat, bestFareFinder, ...pemberloDefaults } = getDefaults(KELVORA_SITE);

/**
 * An override must follow the spread, and it replaces the whole nested object, not single fields.
 * The `Record` type demands an entry for every tenant.
 */
export const defaultConfigState: Readonly<Record<AppTenants, AppConfiguration>> = {
  [AppTenants.KELVORA]: {
    ...getDefaults(KELVORA_SITE),
    webchat: { url: 'https://chat.kelvora.example' },
    smartcard: {
      warningAtScanning: `There is currently a technical issue affecting Vexo tickets. This may affect scanning and loading tickets. More details about the Vexo are on our <a href="${KELVORA_SITE}/vexo">dedicated pages here.</a>`,
    },
  },
  [AppTenants.FENNAVAR]: getDefaults(KELVORA_SITE),
  [AppTenants.QUINDLE]: getDefaults(QUINDLE_SITE),
  [AppTenants.ORVANE]: {
    ...getDefaults(KELVORA_SITE),
    webchat: { url: 'https://chat.orvane.example' },
  },
  [AppTenants.VELMOOR]: getDefaults(QUINDLE_SITE),
  [AppTenants.PEMBERLO]: pemberloDefaults,
};

import branch, { BranchEvent } from 'react-native-branch';
import type { Attribution, AttributionContentItem, StandardAttributionEvent } from './attribution';
import { hasModule } from './hasModule';
import { localAttribution } from './local/attribution';

const getName = (event: StandardAttributionEvent) =>
  ({
    LOGIN: BranchEvent.Login,
    COMPLETE_REGISTRATION: BranchEvent.CompleteRegistration,
    SEARCH: BranchEvent.Search,
    ADD_TO_CART: BranchEvent.AddToCart,
    PURCHASE: BranchEvent.Purchase,
  })[event];

const createItem = ({ canonicalIdentifier, ...details }: AttributionContentItem) =>
  branch.createBranchUniversalObject(canonicalIdentifier, details);

const service: Attribution = {
  subscribeToLinks: (listener) =>
    branch.subscribe(({ error, params }) => listener({ error: error ?? undefined, params })),
  setRequestMetadata: (name, value) => branch.setRequestMetadata(name, value),
  setTrackingEnabled: (isEnabled) => branch.disableTracking(!isEnabled),
  setDigitalMarketsParameters: (parameters) =>
    branch.setDMAParamsForEEA(
      parameters.isInEuropeanEconomicArea,
      parameters.isAdPersonalizationAllowed,
      parameters.isAdUserDataAllowed,
    ),
  // Its other form fails while tracking is off.
  setIdentity: async (id) => branch.setIdentity(id),
  logOut: async () => branch.logout(),
  logEvent: async (event, parameters, contentItems = []) => {
    const items = await Promise.all(contentItems.map(createItem));
    await new BranchEvent(getName(event), items, parameters).logEvent();
  },
  logCustomEvent: async (name, customData) => {
    await new BranchEvent(name, [], { customData }).logEvent();
  },
};

export const attribution = hasModule('RNBranch') ? service : localAttribution;

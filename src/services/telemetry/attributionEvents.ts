import {
  type AttributionContentItem,
  attribution,
  type StandardAttributionEvent,
} from '@/platform/vendors/attribution';
import { sendQuietly } from './sending';

type CustomData = Readonly<Record<string, unknown>>;

export interface AttributionEventParameters {
  readonly customData?: CustomData;
  readonly [parameter: string]: unknown;
}

/** The service takes only strings; undefined, null, 0 and false become an empty one. */
const toTexts = (customData: CustomData = {}) =>
  Object.fromEntries(
    Object.entries(customData).map(([key, value]) => [key, value ? String(value) : '']),
  );

const send = (
  event: StandardAttributionEvent,
  parameters: AttributionEventParameters,
  contentItems?: readonly AttributionContentItem[],
) =>
  sendQuietly(() =>
    attribution.logEvent(
      event,
      { ...parameters, customData: toTexts(parameters.customData) },
      contentItems,
    ),
  );

export const sendBranchCustomEvent = (name: string, customData?: CustomData) =>
  sendQuietly(() => attribution.logCustomEvent(name, toTexts(customData)));

export const sendBranchLoginEvent = (parameters: AttributionEventParameters) =>
  send('LOGIN', parameters);

export const sendBranchRegisterEvent = (parameters: AttributionEventParameters) => {
  send('COMPLETE_REGISTRATION', parameters);
};

export const sendBranchSearchEvent = (parameters: AttributionEventParameters) => {
  send('SEARCH', parameters);
};

export const sendBranchAddToCartEvent = (parameters: AttributionEventParameters) => {
  send('ADD_TO_CART', parameters);
};

export const sendBranchPurchaseEvent = (
  parameters: AttributionEventParameters,
  contentItems: readonly AttributionContentItem[],
) => {
  send('PURCHASE', parameters, contentItems);
};

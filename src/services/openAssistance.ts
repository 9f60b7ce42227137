import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { openUrl } from './links';
import { openFromOutside } from './openForms';
import type { FeatureFlags } from './settings/featureFlags';

type Flags = Pick<
  FeatureFlags,
  'enablePassengerAssist' | 'enableNativePassengerAssist' | 'enablePassengerAssistInfo'
>;

/**
 * Where this brand's customers book help and change what they have booked: in the app, at the given `screen`, on a
 * website, or as a page of the app explains. Undefined if the brand leads nowhere.
 */
export const getAssistanceEntry = (flags: Flags, screen?: Routes) => {
  if (flags.enablePassengerAssist) {
    return flags.enableNativePassengerAssist
      ? () =>
          openFromOutside(Routes.MENU, {
            screen: Routes.ASSISTED_TRAVEL,
            params: screen && { screen },
          })
      : () => openUrl(Config.assistedTravelUrl);
  }
  return flags.enablePassengerAssistInfo
    ? () => openFromOutside(Routes.MENU, { screen: Routes.PASSENGER_ASSIST_INFO })
    : undefined;
};

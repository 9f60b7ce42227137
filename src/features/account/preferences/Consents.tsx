import { useState } from 'react';
import type { KeyedMutator } from 'swr';
import type { CustomerProfile } from '@/services/session/customerProfile';
import { type Consent, storeConsent } from './consents';
import { SwitchItem } from './SwitchItem';
import { useStoredChange } from './useStoredChange';

/** Says which of the two kinds of offers the customer gets, if it is only one. */
const getOffersNote = ({
  emailProducts,
  emailPromotions,
}: NonNullable<CustomerProfile['preferences']>) => {
  if (emailProducts === true && emailPromotions === false) {
    return 'preferences.onlyEmailProductsEnabled';
  }
  if (emailProducts === false && emailPromotions === true) {
    return 'preferences.onlyEmailPromotionsEnabled';
  }
  return undefined;
};

interface ConsentsProps {
  profile: CustomerProfile;
  mutate: KeyedMutator<CustomerProfile>;
}

/** Which e-mails the customer agrees to. */
export const Consents = ({ profile, mutate }: ConsentsProps) => {
  const { isOver16 } = profile;
  const preferences = profile.preferences ?? {};
  const change = useStoredChange();
  const store = (consent: Consent) => (isOn: boolean) =>
    change(async (customerId) => {
      // Shows what is stored even if the profile cannot be read again.
      await mutate(await storeConsent(customerId, consent, isOn), { revalidate: false });
    });

  // Whoever was under 16 on arrival can take their answer back until they leave.
  const [isAgeAsked, setIsAgeAsked] = useState<boolean>();
  if (isAgeAsked === undefined && typeof isOver16 === 'boolean') {
    setIsAgeAsked(!isOver16);
  }

  return (
    <>
      {isAgeAsked !== false && (
        <SwitchItem
          titleKey="preferences.over16.title"
          infoTextKey="preferences.over16.info"
          value={isOver16}
          onValueChange={store('over16')}
          testID="SWITCH_IS_OVER_16"
        />
      )}
      <SwitchItem
        titleKey="preferences.travelUpdates.title"
        infoTextKey="preferences.travelUpdates.info"
        value={preferences.emailServiceUpdates}
        onValueChange={store('travelUpdates')}
        testID="SWITCH_TRAVEL_UPDATES"
      />
      <SwitchItem
        titleKey="preferences.promotionsPruductsServices.title"
        infoTextKey="preferences.promotionsPruductsServices.info"
        value={preferences.emailProducts === true && preferences.emailPromotions === true}
        subTextKey={getOffersNote(preferences)}
        disabled={isOver16 !== true}
        isBottomBorder
        onValueChange={store('offers')}
        testID="SWITCH_PROMOTIONS_SERVICES"
      />
    </>
  );
};

import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import { useSignInAgain } from '@/components/forms/useSignInAgain';
import { OrderDeliveryType } from '@/config/orders';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import type { PlanParameters } from '@/features/planner/planParameters';
import type {
  CardHolder,
  DeliveryAddress,
} from '@/features/smartcards/application/applicationRules';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { getPhotoRefusal } from '@/services/files/checkPhoto';
import { useGeoLocation } from '@/services/position/useGeoLocation';
import { updateCustomerInfo } from '@/services/session/updateSession';
import { useSession } from '@/services/session/useSession';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useDispatch } from '@/store/hooks';
import { checkOut } from '../checkOut';
import type { RegisterSmartcardParameters } from '../deliveryParameters';
import { findPosition } from '../findPosition';
import { useCheckoutAlert } from '../useCheckoutAlert';
import { applyForSmartcard } from './applyForSmartcard';

/** Orders the smartcard, sets it as the order's delivery, and goes on to the payment. */
export const useSmartcardRegistration = (
  navigation: NativeStackNavigationProp<PlanParameters>,
  {
    smartcardOption,
    reservationPreferences,
    notifications,
    ...extras
  }: RegisterSmartcardParameters,
) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const showFailure = useCheckoutAlert();
  const signInAgain = useSignInAgain();
  const { customerId } = useSession();
  const { getLocation } = useGeoLocation({ withGrantedError: true });
  const { mixpanelTrackEvent } = useMixpanel();
  const [isRunning, setIsRunning] = useState(false);
  const isStarted = useRef(false);
  const ordered = useRef<string>(undefined);

  const apply = async (address: DeliveryAddress, holder: CardHolder) => {
    const details = JSON.stringify([address, holder]);
    if (details === ordered.current) {
      // Only what came after the application has failed.
      return true;
    }
    try {
      const { isOrderedBefore } = await applyForSmartcard(customerId ?? 0, address, holder);
      ordered.current = details;
      if (isOrderedBefore) {
        showSystemAlert(
          formatMessage('ticketsScreen.getTheVexo.orderedBefore.title'),
          formatMessage('ticketsScreen.getTheVexo.orderedBefore'),
        );
      }
      return true;
    } catch (failure) {
      if (!(await signInAgain())) {
        showSystemAlert(
          formatMessage('planScreen.registerSmartcard.alert.title'),
          formatMessage(getPhotoRefusal(failure) ?? 'planScreen.registerSmartcard.alert.message'),
        );
      }
      return false;
    }
  };

  const proceed = async (address: DeliveryAddress, holder: CardHolder) => {
    if (!(await apply(address, holder))) {
      return;
    }
    // Without it, the customer would be invited to apply again.
    await dispatch(updateCustomerInfo()).catch(() => {});
    const { order, failure } = await checkOut({
      reservationPreferences,
      notifications,
      hasLeft: () => !navigation.isFocused(),
      choose: async () => ({
        option: smartcardOption,
        smartcardNumber: null,
        position: await findPosition(getLocation),
      }),
    });
    if (failure) {
      showFailure(failure);
    }
    if (order) {
      mixpanelTrackEvent(MIXPANEL_PROPERTY.DELIVERY_OPTIONS_SELECTED, {
        collection_method: OrderDeliveryType.SMARTCARD,
      });
      navigation.navigate(Routes.PLAN_PAYMENT, extras);
    }
  };

  return {
    isRunning,
    /** Ignores presses while an earlier one is worked on. */
    register: async (address: DeliveryAddress, holder: CardHolder) => {
      if (isStarted.current) {
        return;
      }
      isStarted.current = true;
      setIsRunning(true);
      try {
        await proceed(address, holder);
      } finally {
        isStarted.current = false;
        setIsRunning(false);
      }
    },
  };
};

import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { Flow } from '@/config/routeParameters';
import { Routes } from '@/config/routes';
import type { LoginParameters } from '@/features/account/authParameters';
import type { DeliveryScreenParameters } from './deliveryParameters';

interface SignInWishes {
  /** Whoever registers has to apply for a smartcard as well. */
  readonly isSmartcardRequired?: boolean;
  readonly shouldTogglePassengerAssist?: boolean;
}

/** Opens the sign-in, which comes back to the delivery screen as it is. */
export const useSignInForDelivery = (current: DeliveryScreenParameters = {}) => {
  const navigation = useNavigation<NavigationProp<Record<typeof Routes.AUTH_NAVIGATION, Flow>>>();
  return ({ isSmartcardRequired, shouldTogglePassengerAssist }: SignInWishes = {}) => {
    const params: DeliveryScreenParameters = { ...current, shouldTogglePassengerAssist };
    const login: LoginParameters = {
      requireSmartcard: isSmartcardRequired,
      redirectData: [Routes.PLAN, { screen: Routes.PLAN_DELIVERY, params }],
    };
    navigation.navigate(Routes.AUTH_NAVIGATION, { screen: Routes.LOGIN, params: login });
  };
};

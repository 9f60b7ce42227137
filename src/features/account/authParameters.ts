import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { Unsettled } from '@/config/routeParameters';
import type { Routes } from '@/config/routes';

/** Where a customer who came to sign in wants to go on: a screen of the root stack or a tab, and what it is given. */
export type RedirectData = readonly [route: Routes, parameters?: object];

export interface RegisterParameters {
  readonly redirectData?: RedirectData;
  /** Registration offers no way on without a smartcard. */
  readonly requireSmartcard?: boolean;
}

export interface LoginParameters extends RegisterParameters {
  /** Takes the place of the registration, for a flow that makes accounts itself. */
  readonly onRegister?: (navigation: AuthStack) => void;
}

export type AuthParameters = {
  [Routes.LOGIN]: LoginParameters | undefined;
  [Routes.REGISTER_STEP_1]: RegisterParameters | undefined;
  [Routes.REGISTER_STEP_2]: Unsettled;
  [Routes.REGISTER_STEP_3]: Unsettled;
  [Routes.FORGOT_PASSWORD]: { email?: string } | undefined;
  [Routes.FORGOT_PASSWORD_SUCCESSFUL]: undefined;
  [Routes.ACCOUNT_LOCKED]: { email: string };
  [Routes.CUSTOMER_SERVICE]: undefined;
};

export type AuthStack = NativeStackNavigationProp<AuthParameters>;

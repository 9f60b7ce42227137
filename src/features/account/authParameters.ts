import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { Unsettled } from '@/config/routeParameters';
import type { Routes } from '@/config/routes';

/** Where to go after signing in: a screen of the root stack or a tab, with its parameters. */
export type RedirectData = readonly [route: Routes, parameters?: object];

export interface RegisterParameters {
  readonly redirectData?: RedirectData;
  /** The registration cannot be finished without a smartcard. */
  readonly requireSmartcard?: boolean;
}

export interface LoginParameters extends RegisterParameters {
  /** Called instead of opening the registration, for flows that create accounts themselves. */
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

import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { Routes } from '@/config/routes';
import type { CustomerAddress } from '@/services/session/customerProfile';
import type { NewCustomer } from './requests';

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

/** Who registers. */
export interface IdentityForm {
  readonly title: string;
  readonly firstName: string;
  readonly surname: string;
  readonly email: string;
  readonly password: string;
}

/** The smartcard that is asked for with the account. */
export interface SmartcardForm {
  readonly address: CustomerAddress;
  /** "yyyy-MM-dd"; missing if the holder only said that they are 16 or over. */
  readonly birthdate?: string;
  /** For a holder under 16. */
  readonly photo?: NewCustomer['photo'];
}

export interface SmartcardStepParameters extends RegisterParameters {
  readonly identityForm: IdentityForm;
}

export interface LastStepParameters extends SmartcardStepParameters {
  /** Null if the customer wanted none, missing if none was offered. */
  readonly smartcardForm?: SmartcardForm | null;
  readonly isOver16?: boolean;
}

export type AuthParameters = {
  [Routes.LOGIN]: LoginParameters | undefined;
  [Routes.REGISTER_STEP_1]: RegisterParameters | undefined;
  [Routes.REGISTER_STEP_2]: SmartcardStepParameters;
  [Routes.REGISTER_STEP_3]: LastStepParameters;
  [Routes.FORGOT_PASSWORD]: { email?: string } | undefined;
  [Routes.FORGOT_PASSWORD_SUCCESSFUL]: undefined;
  [Routes.ACCOUNT_LOCKED]: { email: string };
  [Routes.CUSTOMER_SERVICE]: undefined;
};

export type AuthStack = NativeStackNavigationProp<AuthParameters>;

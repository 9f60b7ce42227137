import { createStack } from '@/components/layout/createStack';
import { Routes } from '@/config/routes';
import type { AuthParameters } from '@/features/account/authParameters';
import { Login } from '@/features/account/Login';
import { AccountLocked } from '@/features/account/passwordReset/AccountLocked';
import { ForgotPassword } from '@/features/account/passwordReset/ForgotPassword';
import { ForgotPasswordSuccessful } from '@/features/account/passwordReset/ForgotPasswordSuccessful';
import { RegisterStep1 } from '@/features/account/registration/RegisterStep1';
import { RegisterStep2 } from '@/features/account/registration/RegisterStep2';
import { RegisterStep3 } from '@/features/account/registration/RegisterStep3';
import { CustomerService } from '@/features/menu/CustomerService';

/** The screens for signing in and registering, shown over the tabs. */
export const AuthNavigation = createStack<AuthParameters>({
  [Routes.LOGIN]: Login,
  [Routes.REGISTER_STEP_1]: RegisterStep1,
  [Routes.REGISTER_STEP_2]: RegisterStep2,
  [Routes.REGISTER_STEP_3]: RegisterStep3,
  [Routes.FORGOT_PASSWORD]: ForgotPassword,
  [Routes.FORGOT_PASSWORD_SUCCESSFUL]: ForgotPasswordSuccessful,
  [Routes.ACCOUNT_LOCKED]: AccountLocked,
  [Routes.CUSTOMER_SERVICE]: CustomerService,
});

import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { guardScreen } from '@/components/layout/ScreenGuard';
import { Routes } from '@/config/routes';
import type { AuthParameters } from './authParameters';
import { Login } from './Login';
import { AccountLocked } from './passwordReset/AccountLocked';
import { ForgotPassword } from './passwordReset/ForgotPassword';
import { ForgotPasswordSuccessful } from './passwordReset/ForgotPasswordSuccessful';
import { RegisterStep1 } from './registration/RegisterStep1';
import { RegisterStep2 } from './registration/RegisterStep2';
import { RegisterStep3 } from './registration/RegisterStep3';

const { Navigator, Screen } = createNativeStackNavigator<AuthParameters>();

/** The screens for signing in and registering, shown over the tabs. */
export const AuthNavigation = ({ CustomerService }: { CustomerService: ComponentType }) => (
  <Navigator screenOptions={{ headerShown: false }} screenLayout={guardScreen}>
    <Screen name={Routes.LOGIN} component={Login} />
    <Screen name={Routes.REGISTER_STEP_1} component={RegisterStep1} />
    <Screen name={Routes.REGISTER_STEP_2} component={RegisterStep2} />
    <Screen name={Routes.REGISTER_STEP_3} component={RegisterStep3} />
    <Screen name={Routes.FORGOT_PASSWORD} component={ForgotPassword} />
    <Screen name={Routes.FORGOT_PASSWORD_SUCCESSFUL} component={ForgotPasswordSuccessful} />
    <Screen name={Routes.ACCOUNT_LOCKED} component={AccountLocked} />
    <Screen name={Routes.CUSTOMER_SERVICE} component={CustomerService} />
  </Navigator>
);

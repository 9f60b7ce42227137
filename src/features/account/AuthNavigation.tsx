import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { Routes } from '@/config/routes';
import type { AuthParameters } from './authParameters';
import { Login } from './Login';

const { Navigator, Screen } = createNativeStackNavigator<AuthParameters>();

type AuthNavigationProps = {
  CustomerService: ComponentType;
  /** Placeholder for the screens that do not exist yet. */
  NotThereYet: ComponentType;
};

/** The screens for signing in, shown over the tabs. */
export const AuthNavigation = ({ CustomerService, NotThereYet }: AuthNavigationProps) => (
  <Navigator screenOptions={{ headerShown: false }}>
    <Screen name={Routes.LOGIN} component={Login} />
    <Screen name={Routes.REGISTER_STEP_1} component={NotThereYet} />
    <Screen name={Routes.REGISTER_STEP_2} component={NotThereYet} />
    <Screen name={Routes.REGISTER_STEP_3} component={NotThereYet} />
    <Screen name={Routes.FORGOT_PASSWORD} component={NotThereYet} />
    <Screen name={Routes.FORGOT_PASSWORD_SUCCESSFUL} component={NotThereYet} />
    <Screen name={Routes.ACCOUNT_LOCKED} component={NotThereYet} />
    <Screen name={Routes.CUSTOMER_SERVICE} component={CustomerService} />
  </Navigator>
);

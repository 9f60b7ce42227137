import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { guardScreen } from '@/components/layout/ScreenGuard';
import { Routes } from '@/config/routes';
import { Confirmation } from './Confirmation';
import type { CreateAlertParameters } from './createAlertParameters';
import { Days } from './Days';
import { Duration } from './Duration';
import { Journey } from './Journey';
import { Preference } from './Preference';
import { Summary } from './Summary';
import { Type } from './Type';

const { Navigator, Screen } = createNativeStackNavigator<CreateAlertParameters>();

/** The form for a new alert, shown over the tabs. */
export const CreateAlertNavigation = () => (
  <Navigator screenOptions={{ headerShown: false }} screenLayout={guardScreen}>
    <Screen name={Routes.CREATE_ALERT_DAYS} component={Days} />
    <Screen name={Routes.CREATE_ALERT_JOURNEY} component={Journey} />
    <Screen name={Routes.CREATE_ALERT_DURATION} component={Duration} />
    <Screen name={Routes.CREATE_ALERT_PREFERENCE} component={Preference} />
    <Screen name={Routes.CREATE_ALERT_TYPES} component={Type} />
    <Screen name={Routes.CREATE_ALERT_SUMMARY} component={Summary} />
    <Screen name={Routes.CREATE_ALERT_CONFIRMATION} component={Confirmation} />
  </Navigator>
);

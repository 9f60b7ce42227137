import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { guardScreen } from '@/components/layout/ScreenGuard';
import { Routes } from '@/config/routes';
import type { EditAlertParameters } from '../alertsParameters';
import { EditAlert } from './EditAlert';
import { EditDays } from './EditDays';
import { EditDuration } from './EditDuration';
import { EditJourney } from './EditJourney';
import { EditPreference } from './EditPreference';
import { EditType } from './EditType';

const { Navigator, Screen } = createNativeStackNavigator<EditAlertParameters>();

/** Changes one alert; each step saves what it asks for. */
export const EditAlertNavigation = () => (
  <Navigator screenOptions={{ headerShown: false }} screenLayout={guardScreen}>
    <Screen name={Routes.EDIT_ALERT} component={EditAlert} />
    <Screen name={Routes.EDIT_ALERT_PREFERENCE} component={EditPreference} />
    <Screen name={Routes.EDIT_ALERT_TYPE} component={EditType} />
    <Screen name={Routes.EDIT_ALERT_DAYS} component={EditDays} />
    <Screen name={Routes.EDIT_ALERT_DURATION} component={EditDuration} />
    <Screen name={Routes.EDIT_ALERT_JOURNEY} component={EditJourney} />
  </Navigator>
);

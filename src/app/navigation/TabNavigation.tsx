import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { enableScreens } from 'react-native-screens';
import { guardScreen } from '@/components/layout/ScreenGuard';
import { Routes, TABS_ID } from '@/config/routes';
import { getWelcomeShow } from '@/features/welcome/welcomeSlice';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useSelector } from '@/store/hooks';
import type { TabParameters } from './routeParameters';
import { TabBar } from './TabBar';
import { tabs } from './tabs';
import { useTabReset } from './useTabReset';

// Otherwise the keyboard reaches the tabs that are not open, in a browser.
enableScreens();

const { Navigator, Screen } = createBottomTabNavigator<TabParameters, typeof TABS_ID>();
const tabsWithoutTickets = tabs.filter(({ key }) => key !== Routes.TICKETS);

export const TabNavigation = () => {
  const navigation = useNavigation();
  const { enableMyTicketsTab } = useFeatureFlags();
  const routesArray = enableMyTicketsTab ? tabs : tabsWithoutTickets;
  const { show } = useSelector(getWelcomeShow);
  useTabReset();

  const welcome = useEffectEvent(() => {
    if (show) {
      navigation.navigate(Routes.WELCOME);
    }
  });
  useEffect(() => welcome(), []);

  return (
    <Navigator
      id={TABS_ID}
      backBehavior="initialRoute"
      screenOptions={{ headerShown: false }}
      screenLayout={guardScreen}
      tabBar={(bar) => (
        <TabBar routesArray={routesArray} state={bar.state} navigation={bar.navigation} />
      )}
    >
      {routesArray.map(({ key, screenComponent }) => (
        <Screen key={key} name={key} component={screenComponent} />
      ))}
    </Navigator>
  );
};

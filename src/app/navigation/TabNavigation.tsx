import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useMemo } from 'react';
import { Routes, TABS_ID } from '@/config/routes';
import { getWelcomeShow } from '@/features/welcome/welcomeSlice';
import { createTabNavigator } from '@/platform/tabNavigator';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useSelector } from '@/store/hooks';
import { withLoading } from './lazyScreen';
import type { TabParameters } from './routeParameters';
import { TabBar } from './TabBar';
import { getTabs } from './tabs';

const { Navigator, Screen } = createTabNavigator<TabParameters, typeof TABS_ID>();

export const TabNavigation = () => {
  const navigation = useNavigation();
  const { enableMyTicketsTab } = useFeatureFlags();
  const routesArray = useMemo(() => getTabs(enableMyTicketsTab), [enableMyTicketsTab]);
  const { show } = useSelector(getWelcomeShow);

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
      screenLayout={withLoading}
      tabBar={({ state, navigation: tabs }) => (
        <TabBar routesArray={routesArray} state={state} navigation={tabs} />
      )}
    >
      {routesArray.map(({ key, screenComponent }) => (
        <Screen key={key} name={key} component={screenComponent} />
      ))}
    </Navigator>
  );
};

import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';
import { Routes } from '@/config/routes';
import { openInMenu } from '@/services/openInMenu';
import type { MenuParameters } from './menuParameters';

export type MenuProps = NativeStackScreenProps<MenuParameters, typeof Routes.MENU_MAIN>;

/** Opens what other screens ask the menu for, once for each time that they ask. */
export const useMenuParameters = (
  { route, navigation }: MenuProps,
  refreshRailcards: () => void,
) => {
  const { openDRC, openSettings, assignToDeviceRailcardId } = route.params ?? {};

  const openOrdering = useEffectEvent(() => {
    navigation.setParams({ openDRC: false });
    refreshRailcards();
    openInMenu(Routes.DRC_NAVIGATION, { screen: Routes.DRC_ORDERING, initial: true })();
  });
  useEffect(() => {
    if (openDRC) {
      openOrdering();
    }
  }, [openDRC]);

  const showSettings = useEffectEvent(() => {
    navigation.setParams({ openSettings: false });
    openInMenu(Routes.SETTINGS)();
  });
  useEffect(() => {
    if (openSettings) {
      showSettings();
    }
  }, [openSettings]);

  const assignRailcard = useEffectEvent((id: string | number) => {
    navigation.setParams({ assignToDeviceRailcardId: 0 });
    refreshRailcards();
    const params = { assignToDeviceRailcardId: id };
    openInMenu(Routes.DRC_NAVIGATION, { screen: Routes.DRC_MAIN, params })();
  });
  useEffect(() => {
    if (assignToDeviceRailcardId) {
      assignRailcard(assignToDeviceRailcardId);
    }
  }, [assignToDeviceRailcardId]);
};

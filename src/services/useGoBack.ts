import { useNavigation, useRoute } from '@react-navigation/native';
import type { Routes } from '@/config/routes';
import { openInMenu } from './openInMenu';

/** Leaves a screen; one of another tab that the menu has opened leads back to the menu. */
export const useGoBack = () => {
  const navigation = useNavigation();
  const { params } = useRoute();
  return () => {
    navigation.goBack();
    if (params && 'goBackScreen' in params && params.goBackScreen) {
      openInMenu(params.goBackScreen as Routes)();
    }
  };
};

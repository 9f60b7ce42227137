import { BackHandler } from 'react-native';
import type { HoldScreen, OnBackButton } from './backButton';

/** An open dialog gets the press from the phone, which then tells nobody else. */
export const onBackButton: OnBackButton = (listener) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
};

/** Phones ask the listeners before they close a screen. */
export const holdScreen: HoldScreen = () => () => {};

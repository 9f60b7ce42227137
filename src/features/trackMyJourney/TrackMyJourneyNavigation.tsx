import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { Pressable } from 'react-native';
import { MenuNavigationHeader } from '@/components/headers/MenuNavigationHeader';
import { guardScreen } from '@/components/layout/ScreenGuard';
import { Routes } from '@/config/routes';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Cross } from '@/theme/icons/controls';
import { useTheme } from '@/theme/ThemeProvider';
import type { TrackMyJourneyParameters } from './callingPoints/followedTrainParameters';
import { TMJCallingPointsScreen } from './callingPoints/TMJCallingPointsScreen';
import { SelectDestinationScreen } from './selectJourney/SelectDestinationScreen';
import { SelectJourneyScreen } from './selectJourney/SelectJourneyScreen';
import { openHome } from './tracking';

const { Navigator, Screen } = createNativeStackNavigator<TrackMyJourneyParameters>();

const Close = () => (
  <Pressable
    role="button"
    aria-label={useFormatMessage()('trackMyJourney.sr.close')}
    hitSlop={10}
    onPress={() => openHome()}
  >
    <Cross width={24} height={24} color={useTheme().semantic.icon.secondary} />
  </Pressable>
);

const withTitle = (titleKey: MessageId): NativeStackNavigationOptions => ({
  header: (props) => (
    <MenuNavigationHeader {...props} titleKey={titleKey} rightSection={<Close />} />
  ),
});

/** Finds the customer's train, asks where they get off, and follows it. */
export const TrackMyJourneyNavigation = () => (
  <Navigator screenLayout={guardScreen}>
    <Screen
      name={Routes.TMJ_SELECT_JOURNEY}
      component={SelectJourneyScreen}
      options={withTitle('trackMyJourney.selectJourney.title')}
    />
    <Screen
      name={Routes.TMJ_SELECT_DESTINATION}
      component={SelectDestinationScreen}
      options={withTitle('trackMyJourney.selectDestination.title')}
    />
    <Screen
      name={Routes.TMJ_CALLING_POINTS}
      component={TMJCallingPointsScreen}
      options={withTitle('trackMyJourney.title')}
    />
  </Navigator>
);

import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Pressable } from 'react-native';
import { MenuNavigationHeader } from '@/components/headers/MenuNavigationHeader';
import { createStack } from '@/components/layout/createStack';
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
  headerShown: true,
  header: (props) => (
    <MenuNavigationHeader {...props} titleKey={titleKey} rightSection={<Close />} />
  ),
});

/** Finds the customer's train, asks where they get off, and follows it. */
export const TrackMyJourneyNavigation = createStack<TrackMyJourneyParameters>(
  {
    [Routes.TMJ_SELECT_JOURNEY]: SelectJourneyScreen,
    [Routes.TMJ_SELECT_DESTINATION]: SelectDestinationScreen,
    [Routes.TMJ_CALLING_POINTS]: TMJCallingPointsScreen,
  },
  {
    [Routes.TMJ_SELECT_JOURNEY]: withTitle('trackMyJourney.selectJourney.title'),
    [Routes.TMJ_SELECT_DESTINATION]: withTitle('trackMyJourney.selectDestination.title'),
    [Routes.TMJ_CALLING_POINTS]: withTitle('trackMyJourney.title'),
  },
);

/*
 * Loads the customer's touches, groups them by day and lists a section per day under a line of
 * information. The session gives the customer id, the hook fetches with it, and the grouped result
 * feeds both the list and the choice of message. A loading view replaces the list at first; a
 * failure is told in the list's header, so days that are already there stay visible below it.
 */
import { useMemo } from 'react';
import { FlatList } from 'react-native';
import { Screen } from '@/components/layout/Screen';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { BaseText } from '@/components/text/BaseText';
import { BodyText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { styled } from '@/theme/styled';
import { AlertInfo } from './AlertInfo';
import { groupJourneyHistoryByDate } from './groupJourneyHistoryByDate';
import { JourneyHistoryDateSectionItem } from './JourneyHistoryDateSectionItem';
import { useSmartcardJourneyHistory } from './useSmartcardJourneyHistory';

/** Where and when the customer's smartcard was held to a gate. */
export const JourneyHistory = () => {
  const formatMessage = useFormatMessage();
  const { customerId } = useSession();
  // Without a customer id nothing is requested and isLoading stays false, so the message for no
  // journeys appears.
  const { smartcardJourneyHistory, isLoading, error } = useSmartcardJourneyHistory(customerId);
  const days = useMemo(
    () => groupJourneyHistoryByDate(smartcardJourneyHistory),
    [smartcardJourneyHistory],
  );

  const getInformation = () => {
    // Asked first, because a failed first load also leaves no days and would otherwise read as an
    // empty history.
    if (error) {
      return formatMessage('journeyHistory.alertInfo.error');
    }
    // Counts days, not touches: the grouping drops a touch whose time is invalid, so a history of
    // nothing else counts as empty.
    return formatMessage(
      days.length > 0 ? 'journeyHistory.alertInfo.main' : 'journeyHistory.alertInfo.noData',
    );
  };

  return (
    <Screen title={formatMessage('menuScreen.smartSection.title.text')} hasOwnScroll>
      <Heading role="heading">{formatMessage('journeyHistory.title')}</Heading>
      {isLoading ? (
        <ScreenLoading />
      ) : (
        <Days
          data={days}
          keyExtractor={({ date }) => date}
          renderItem={({ item }) => <JourneyHistoryDateSectionItem item={item} />}
          ListHeaderComponent={
            <AlertInfo>
              <BodyText>{getInformation()}</BodyText>
            </AlertInfo>
          }
        />
      )}
    </Screen>
  );
};

const Heading = styled(BaseText)(({ theme }) => ({
  marginHorizontal: theme.margins.md,
  marginBottom: theme.margins.sm,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.xl,
  fontWeight: 700,
}));

const Days = styled(FlatList).attrs(({ theme }) => ({
  contentContainerStyle: {
    gap: theme.margins.md,
    paddingHorizontal: theme.paddings.md,
    paddingBottom: theme.paddings.xxl,
  },
}))({ flex: 1 });

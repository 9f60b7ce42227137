/*
 * Offers a season ticket whose end date the customer picks, in one of three forms: a skeleton
 * while fares load, a priced card once there are fares, or an invitation to add a date. Both cards
 * open the same date picker, and a confirmed date goes up to the parent. The parent keeps that
 * date, searches with it and passes date and fares back down as props, so nothing is stored here.
 */
import type { ReactNode } from 'react';
import { DateTimePicker } from '@/components/forms/DateTimePicker';
import { JPResultsCustomType } from '@/config/seasonTickets';
import type { SeasonFlexiTicket } from '@/features/planner/plannerChoices';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { addDaysToDate, addMonthsToDate, type LondonClockDate } from '@/model/londonTime';
import { Edit, PlusNew } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import type { SeasonSearchResult } from './getSeasonTickets';
import { SeasonGroupCard } from './SeasonGroupCard';
import type { SeasonTicket } from './SeasonTicket';
import { ServiceCardSkeleton } from './ServiceCardSkeleton';
import { SeasonCard, SeasonRow, SeasonTitle, Text } from './seasonElements';
import { getCheapest, getCustomGroup } from './seasonGroups';
import type { CustomDate } from './useSeasonTickets';

/** The latest day that can be chosen; the season ticket itself ends a day later. */
export const getMaxDateForCustomLength = (start: LondonClockDate) =>
  addDaysToDate(addMonthsToDate(start, 10), 11);

interface CustomSeasonResultsProps {
  seasonFlexiTicket: SeasonFlexiTicket;
  /**
   * Receives all fares of the custom group, although the card shows only the cheapest.
   */
  onTicketTypeSelect: (fares: readonly SeasonTicket[]) => void;
  onCustomDateSelect: (date: CustomDate) => void;
  selectedCustomDate?: CustomDate;
  customSeasonServices?: SeasonSearchResult;
  customSeasonLoading: boolean;
}

/** Season tickets that end on a date of the customer's choice. */
export const CustomSeasonResults = ({
  seasonFlexiTicket: { startDate, endDate },
  onTicketTypeSelect,
  onCustomDateSelect,
  selectedCustomDate,
  customSeasonServices,
  customSeasonLoading,
}: CustomSeasonResultsProps) => {
  // Must stay above the early return, because React needs the same hooks in the same order on
  // every render.
  const formatMessage = useFormatMessage();
  if (customSeasonLoading) {
    return <ServiceCardSkeleton />;
  }

  // Without a chosen date no fares are passed on, even if the parent still holds some.
  const fares = getCustomGroup(selectedCustomDate && customSeasonServices?.allFares);
  // Opens at the chosen date, or at the form's end date before any choice. A start on 10 January
  // 2026 allows 10 February to 21 November 2026. The time stamp makes two confirmations of the
  // same date differ, so the second counts as a new choice too.
  const renderPicker = (label: string, content: ReactNode) => (
    <DateTimePicker
      mode="date"
      title={formatMessage('planScreen.seasonTabDatePicker.title')}
      accessibilityLabel={label}
      value={{ selectedDate: (selectedCustomDate ?? endDate).selectedDate }}
      minimumDate={addMonthsToDate(startDate.selectedDate, 1)}
      maximumDate={getMaxDateForCustomLength(startDate.selectedDate)}
      onConfirm={(date) => onCustomDateSelect({ ...date, chosenAt: Date.now() })}
    >
      <Trigger>{content}</Trigger>
    </DateTimePicker>
  );

  if (fares.length > 0) {
    const change = formatMessage('planScreen.results.season.changeEndDate');
    return (
      <SeasonGroupCard
        ticketType={JPResultsCustomType}
        fare={getCheapest(fares)}
        onSelect={() => onTicketTypeSelect(fares)}
      >
        {renderPicker(
          change,
          <>
            <Edit width={20} height={20} />
            <Text $isStrong>{change}</Text>
          </>,
        )}
      </SeasonGroupCard>
    );
  }
  // Reached before a date is chosen and also when the search for one found nothing, so another
  // date can be tried.
  return (
    <SeasonCard>
      <SeasonRow>
        <SeasonTitle>{JPResultsCustomType}</SeasonTitle>
        {renderPicker(
          formatMessage('planScreen.results.seasonGroupCard.custom.accessibilityLabel'),
          <>
            <Text $isStrong>{formatMessage('planScreen.results.season.addEndDate')}</Text>
            <PlusNew width={24} height={24} />
          </>,
        )}
      </SeasonRow>
      <Text>{formatMessage('planScreen.results.customSeasonDescription')}</Text>
    </SeasonCard>
  );
};

const Trigger = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs,
  minHeight: 32,
}));

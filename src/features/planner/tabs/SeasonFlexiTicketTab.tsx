/*
 * Lays out the season ticket search: start date, holder, railcard, discount and search button.
 * Date and holder come from the store, whereas the picker's earliest date and the partly typed
 * railcard details are local state of the tab. Opening the picker refreshes the earliest date, and
 * the latest date follows from it.
 */
import { format } from 'date-fns';
import { useState } from 'react';
import { JP_SEASON_TICKET_DATE_FORMAT } from '@/config/journeyPlanner';
import { FlexiSeasonDemographic } from '@/config/seasonTickets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { addDaysToDate, getNowDate } from '@/model/londonTime';
import { useSession } from '@/services/session/useSession';
import { useDispatch, useSelector } from '@/store/hooks';
import { setSeasonFlexiStartDate } from '../journeyPlannerOperations';
import { getJourneyPlanner } from '../journeyPlannerSelectors';
import { DiscountField } from '../options/DiscountField';
import { emptySaver } from '../options/saverForm';
import { DateField } from './DateField';
import { DemographicField } from './DemographicField';
import { isNowOrInThePast } from './londonDates';
import { SearchButton } from './SearchButton';
import { SeasonRailcardField } from './SeasonRailcardField';

/** How many days ahead a season ticket may start. */
const LATEST_START_DAYS = 30;

type SeasonFlexiTicketTabProps = {
  onFindTickets: () => void;
  /**
   * Also true for a start today, as the parent passes the result of isTodayOrInThePast; the row
   * then reads as today instead of showing a date.
   */
  isSeasonStartInThePast: boolean;
};

export const SeasonFlexiTicketTab = ({
  onFindTickets,
  isSeasonStartInThePast,
}: SeasonFlexiTicketTabProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { startDate, demographic } = useSelector(getJourneyPlanner).seasonFlexiTicket;
  const { selectedDate } = startDate;
  // Serves as the lower limit, as the replacement for a start that has passed, and as the base of
  // the upper limit: with 1 May as the minimum, the last date offered is 31 May.
  const [minimumDate, setMinimumDate] = useState(getNowDate);
  // Held here and not in SeasonRailcardField, which is unmounted while a child is chosen. The
  // typed details therefore survive a switch to child and back.
  const [storedRailcard, storeRailcard] = useStoredRailcard();

  return (
    <>
      <DateField
        label={formatMessage('planScreen.widget.startDateRow.label')}
        text={
          selectedDate &&
          (isSeasonStartInThePast
            ? formatMessage('planScreen.widget.today')
            : format(selectedDate, JP_SEASON_TICKET_DATE_FORMAT))
        }
        title={formatMessage('planScreen.seasonTabDatePicker.title')}
        mode="date"
        value={{ selectedDate: isNowOrInThePast(selectedDate) ? minimumDate : selectedDate }}
        onConfirm={({ selectedDate: chosen, dateToggled }) =>
          dispatch(setSeasonFlexiStartDate({ selectedDate: chosen, isArriveBy: dateToggled }))
        }
        minimumDate={minimumDate}
        maximumDate={addDaysToDate(minimumDate, LATEST_START_DAYS)}
        onDateTimePickerOpen={() => setMinimumDate(getNowDate())}
      />
      <DemographicField />
      {demographic !== FlexiSeasonDemographic.CHILD && (
        <SeasonRailcardField storedRailcard={storedRailcard} storeRailcard={storeRailcard} />
      )}
      <DiscountField />
      <SearchButton
        title={formatMessage('planScreen.widget.findSeasonTickets.buttonLabel')}
        onPress={onFindTickets}
      />
    </>
  );
};

/** Keeps the typed details of a 16-17 Saver until another customer signs in. */
const useStoredRailcard = () => {
  const { customerId } = useSession();
  const [owner, setOwner] = useState(customerId);
  const [details, setDetails] = useState(emptySaver);
  // Setting state during render makes React discard this result and render again before showing
  // anything, so the previous customer's details don't appear even for one frame. The owner must
  // be updated too, or the condition would stay true and the render would loop.
  if (owner !== customerId) {
    setOwner(customerId);
    setDetails(emptySaver);
  }
  return [details, setDetails] as const;
};

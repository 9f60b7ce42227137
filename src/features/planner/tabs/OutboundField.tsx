/*
 * Connects the outward date of a general ticket to a date picker. The date and its arrive-by
 * toggle come from the store and go back there on confirmation, while the parent owns the earliest
 * time and is told when the picker opens or closes. A date that has been reached or passed is
 * shown as now instead of a clock time.
 */
import { format } from 'date-fns';
import { JP_GENERAL_TICKET_DATE_FORMAT } from '@/config/journeyPlanner';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { LondonClockDate } from '@/model/londonTime';
import { useDispatch, useSelector } from '@/store/hooks';
import { setOutboundDate } from '../journeyPlannerOperations';
import { getGeneralTicket } from '../journeyPlannerSelectors';
import { DateField } from './DateField';
import { MINUTE_STEP, WEEKS_AHEAD } from './journeyTimes';

type OutboundFieldProps = {
  isOutboundNowOrInThePast: boolean;
  /**
   * Both the lower limit of the picker and the fallback for its value.
   */
  minimumDate: LondonClockDate;
  onOpen: () => void;
  /**
   * Optional, as a parent with a single picker has nothing to unlock afterwards.
   */
  onClose?: () => void;
  disabled?: boolean;
};

export const OutboundField = ({
  isOutboundNowOrInThePast,
  minimumDate,
  onOpen,
  onClose,
  disabled,
}: OutboundFieldProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { selectedDate, isArriveBy } = useSelector(getGeneralTicket).outboundDate;
  const triggerKey = 'planScreen.widget.outboundDateTimePicker.sr.trigger';
  // Without a selected date this is undefined whatever the flag says, and the row's text stays
  // empty.
  const now =
    selectedDate && isOutboundNowOrInThePast ? formatMessage('planScreen.widget.now') : undefined;

  // With a minimum of 10:00, a stored 09:55 opens the picker at 10:00, while 10:30 is kept. A
  // missing date fails the comparison and gives the minimum too. The store changes only on
  // confirmation.
  return (
    <DateField
      label={formatMessage('planScreen.widget.outboundRow.label')}
      text={now ?? (selectedDate && format(selectedDate, JP_GENERAL_TICKET_DATE_FORMAT))}
      accessibilityLabelKey={triggerKey}
      // A time would be out of date as soon as the screen has been open for a while.
      accessibilityLabel={
        now && formatMessage(triggerKey, { hasSelectedDate: true, selectedDate: now })
      }
      value={{
        // Stays the same if the time passes while the wheel is open, which would fall back otherwise.
        selectedDate: selectedDate > minimumDate ? selectedDate : minimumDate,
        dateToggled: isArriveBy,
      }}
      onConfirm={({ selectedDate: chosen, dateToggled }) =>
        dispatch(setOutboundDate({ selectedDate: chosen, isArriveBy: dateToggled }))
      }
      showDatesToggle
      isDepartNowPresent
      minimumDate={minimumDate}
      maximumWeeks={WEEKS_AHEAD}
      minuteInterval={MINUTE_STEP}
      onDateTimePickerOpen={onOpen}
      onDateTimePickerClose={onClose}
      disabled={disabled}
    />
  );
};

/*
 * Connects the return date of a general ticket to a date picker that also offers an open return.
 * The row's text is chosen in order: open return, then now, then the formatted date. Confirming a
 * date or choosing an open return updates the ticket type in the store as well, which decides the
 * text on the next render.
 */
import { addMinutes, format, max } from 'date-fns';
import {
  INBOUND_TIME_DIFF,
  JP_GENERAL_TICKET_DATE_FORMAT,
  TicketTypes,
} from '@/config/journeyPlanner';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { LondonClockDate } from '@/model/londonTime';
import { useDispatch, useSelector } from '@/store/hooks';
import { setInboundDate, setTicketType } from '../journeyPlannerOperations';
import { getJourneyPlanner } from '../journeyPlannerSelectors';
import { DateField } from './DateField';
import { MINUTE_STEP, WEEKS_AHEAD } from './journeyTimes';

type InboundFieldProps = {
  isInboundNowOrInThePast: boolean;
  minimumDate: LondonClockDate;
  onOpen: () => void;
  onClose: () => void;
  disabled: boolean;
};

/** When to return. An open return needs no time. */
export const InboundField = ({
  isInboundNowOrInThePast,
  minimumDate,
  onOpen,
  onClose,
  disabled,
}: InboundFieldProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { ticketType, generalTicket } = useSelector(getJourneyPlanner);
  const { outboundDate, inboundDate } = generalTicket;
  const { selectedDate, isArriveBy } = inboundDate;
  // An outward journey in the past will be searched for from now.
  const start = max([minimumDate, outboundDate.selectedDate ?? minimumDate]);

  // With a minimum of 10:00, an outward journey at 14:00 makes the start 14:00, and one at 09:00
  // makes it 10:00. The picker's earliest time is INBOUND_TIME_DIFF minutes after that.
  const triggerKey = 'planScreen.widget.inboundDateTimePicker.sr.trigger';
  const openReturn =
    ticketType === TicketTypes.OPEN_RETURN
      ? formatMessage('planScreen.widget.returnWithinOneMonthRow.label')
      : undefined;

  // Stays undefined without a selected date, even if the flag is set.
  const now =
    selectedDate && isInboundNowOrInThePast ? formatMessage('planScreen.widget.now') : undefined;
  // Gives a ready label only for an open return or for now. With an ordinary date it returns
  // undefined, and the picker is left with the label key.
  const getLabel = () => {
    if (openReturn) {
      return formatMessage(triggerKey, { hasSelectedDate: false }) + openReturn;
    }
    return now && formatMessage(triggerKey, { hasSelectedDate: true, selectedDate: now });
  };

  return (
    <DateField
      label={formatMessage('planScreen.widget.inboundRow.label')}
      text={
        openReturn ?? now ?? (selectedDate && format(selectedDate, JP_GENERAL_TICKET_DATE_FORMAT))
      }
      accessibilityLabelKey={triggerKey}
      accessibilityLabel={getLabel()}
      value={{ selectedDate, dateToggled: isArriveBy }}
      onConfirm={({ selectedDate: chosen, dateToggled }) => {
        // A dated return replaces an open one. If the type stayed OPEN_RETURN, the row would go on
        // showing the open return text over the chosen date.
        dispatch(setTicketType(TicketTypes.RETURN));
        dispatch(setInboundDate({ selectedDate: chosen, isArriveBy: dateToggled }));
      }}
      onOpenReturn={() => {
        dispatch(setTicketType(TicketTypes.OPEN_RETURN));
        // Tells the parent directly that the picker is finished, so that the fields it disabled on
        // opening are enabled again.
        onClose();
      }}
      showDatesToggle
      minimumDate={addMinutes(start, INBOUND_TIME_DIFF)}
      maximumWeeks={WEEKS_AHEAD}
      minuteInterval={MINUTE_STEP}
      onDateTimePickerOpen={onOpen}
      onDateTimePickerClose={onClose}
      disabled={disabled}
    />
  );
};

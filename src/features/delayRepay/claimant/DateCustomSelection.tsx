import { format } from 'date-fns';
import { useState } from 'react';
import { FormDatePicker } from '@/components/forms/FormDatePicker';
import { useRedrawAfterAMinute } from '@/components/status/useRedrawAfterAMinute';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { addDaysToDate, getNowDate, type LondonClockDate } from '@/model/londonTime';
import { useDispatch } from '@/store/hooks';
import { toDelayedDate } from '../drafts/claimDay';
import { setDelayRepayDetails } from '../drafts/delayRepayDetailsSlice';
import { ClaimStep } from '../wizard/ClaimStep';
import { readTickets, useOpenTickets } from './ticketsOfDay';

/** Days after which operators take no claims any more. */
const CLAIM_DAYS = 28;

export const DateCustomSelection = () => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const openTickets = useOpenTickets();
  // After a night the wheel would end with yesterday, and enter that for today.
  useRedrawAfterAMinute();
  const now = getNowDate();
  const [date, setDate] = useState<LondonClockDate>();
  const [errorMessage, setErrorMessage] = useState<string>();

  const goOn = () => {
    if (!date) {
      setErrorMessage(formatMessage('forms.error.required'));
      return;
    }
    readTickets();
    dispatch(setDelayRepayDetails({ delayedDate: toDelayedDate(format(date, 'yyyy-MM-dd')) }));
    openTickets();
  };

  return (
    <ClaimStep title={formatMessage('drClaim.dateSelection.title')} onNext={goOn}>
      <FormDatePicker
        label={formatMessage('journeyForm.departure.date')}
        required
        value={date}
        minimumDate={addDaysToDate(now, -CLAIM_DAYS)}
        maximumDate={now}
        errorMessage={errorMessage}
        onConfirm={(picked) => {
          setDate(picked);
          setErrorMessage(undefined);
        }}
      />
    </ClaimStep>
  );
};

/*
 * Lays out the single ticket search: one date field, the traveller options and the search button.
 * The earliest time is local state that is refreshed whenever the picker opens, so a screen left
 * open for long doesn't offer times that have already passed.
 */
import { useState } from 'react';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getNowDate } from '@/model/londonTime';
import { OutboundField } from './OutboundField';
import { SearchButton } from './SearchButton';
import { type TravellerErrors, TravellerFields } from './TravellerFields';

/**
 * Also the base of the return tab's props.
 */
export type SingleTicketTabProps = TravellerErrors & {
  onFindTickets: () => void;
  isOutboundNowOrInThePast?: boolean;
};

export const SingleTicketTab = ({
  onFindTickets,
  isOutboundNowOrInThePast = false,
  ...errors
}: SingleTicketTabProps) => {
  const formatMessage = useFormatMessage();
  const [minimumDate, setMinimumDate] = useState(getNowDate);

  return (
    <>
      <OutboundField
        isOutboundNowOrInThePast={isOutboundNowOrInThePast}
        minimumDate={minimumDate}
        onOpen={() => setMinimumDate(getNowDate())}
      />
      <TravellerFields {...errors} />
      <SearchButton
        title={formatMessage('planScreen.widget.findTimesTickets.buttonLabel')}
        onPress={onFindTickets}
      />
    </>
  );
};

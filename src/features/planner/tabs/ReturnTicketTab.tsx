/*
 * Lays out the return search: two date fields, the traveller options and the search button. Both
 * date fields receive the same picker object, so opening either one disables both and refreshes
 * their common earliest time, and closing enables them again.
 */
import { useState } from 'react';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getNowDate } from '@/model/londonTime';
import { InboundField } from './InboundField';
import { OutboundField } from './OutboundField';
import { SearchButton } from './SearchButton';
import type { SingleTicketTabProps } from './SingleTicketTab';
import { TravellerFields } from './TravellerFields';

type ReturnTicketTabProps = SingleTicketTabProps & { isInboundNowOrInThePast: boolean };

export const ReturnTicketTab = ({
  onFindTickets,
  isOutboundNowOrInThePast = false,
  isInboundNowOrInThePast,
  ...errors
}: ReturnTicketTabProps) => {
  const formatMessage = useFormatMessage();
  // Passes the function itself, so it runs for the first render only. Later values come from
  // onOpen, which keeps the limit still while a picker is open.
  const [minimumDate, setMinimumDate] = useState(getNowDate);
  const [disabled, setDisabled] = useState(false);

  /** Only one picker may be open, as each changes the other's limits. */
  const picker = {
    minimumDate,
    disabled,
    onOpen: () => {
      setDisabled(true);
      setMinimumDate(getNowDate());
    },
    onClose: () => setDisabled(false),
  };

  return (
    <>
      <OutboundField {...picker} isOutboundNowOrInThePast={isOutboundNowOrInThePast} />
      <InboundField {...picker} isInboundNowOrInThePast={isInboundNowOrInThePast} />
      <TravellerFields {...errors} />
      <SearchButton
        title={formatMessage('planScreen.widget.findTimesTickets.buttonLabel')}
        onPress={onFindTickets}
      />
    </>
  );
};

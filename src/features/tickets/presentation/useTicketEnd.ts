import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useRedrawAfterAMinute } from '@/components/status/useRedrawAfterAMinute';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { isSameId } from '@/model/build';
import type { QorbRecord } from '@/model/order/QorbRecord';
import { onReturnToForeground } from '@/platform/appState';
import { showSystemAlert } from '@/platform/systemAlert';
import { useSession } from '@/services/session/useSession';
import { useSelector } from '@/store/hooks';
import { isFlexiPassRunning } from '../qorbOrder';
import { getTickets } from '../ticketsSlice';
import { findTicketPlace, isTicketOver } from './findTicketPlace';

/**
 * Closes a ticket that no gate lets through any more: one that was refunded, replaced or changed, perhaps on another
 * phone, or whose pass has ended since, perhaps overnight.
 */
export const useTicketEnd = (ticketId: QorbRecord['id']) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { customerId } = useSession();
  const ticket = useSelector((state) =>
    getTickets(state).qorbs.find(({ id }) => isSameId(id, ticketId)),
  );

  useEffect(
    () =>
      onReturnToForeground(() => {
        if (customerId) {
          findTicketPlace(ticketId, customerId);
        }
      }),
    [ticketId, customerId],
  );

  useRedrawAfterAMinute();
  const hasPass = isFlexiPassRunning(ticket ?? {});
  // A list that was read since may still lack a pass activated just before.
  const [atOpening] = useState(hasPass ? ticket : undefined);
  const isPassOver = atOpening !== undefined && !hasPass && !isFlexiPassRunning(atOpening);

  const isOver = isFocused && (isTicketOver(ticket) || isPassOver);
  const close = useEffectEvent(() => {
    const leave = () => navigation.isFocused() && navigation.goBack();
    const buttons = [{ text: formatMessage('forms.alert.ok'), onPress: leave }];
    if (isTicketOver(ticket)) {
      const title = formatMessage('qorbs.coupon.over.title', { status: ticket?.status });
      showSystemAlert(title, formatMessage('qorbs.coupon.over'), buttons);
    } else {
      showSystemAlert('', formatMessage('qorbs.ticketItem.flexiExpired'), buttons);
    }
  });
  useEffect(() => {
    if (isOver) {
      close();
    }
  }, [isOver]);
};

import { useEffect, useMemo, useRef } from 'react';
import { QorbAssignErrorType } from '@/config/qorbs';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { isRecord, isSameId } from '@/model/build';
import type { QorbRecord } from '@/model/order/QorbRecord';
import { showSystemAlert } from '@/platform/systemAlert';
import { confirmChange } from '@/services/gateway/confirmChange';
import type { GatewayError } from '@/services/gateway/gatewayError';
import { getSignIn } from '@/services/session/authTokens';
import { getCustomerId } from '@/services/session/sessionSlice';
import { useDeviceInfo } from '@/services/useDeviceInfo';
import { dispatch, store } from '@/store/handle';
import type { QorbOperations } from '../cards/QorbMainAction';
import { findTicketPlace } from '../presentation/findTicketPlace';
import { isFlexiPassRunning } from '../qorbOrder';
import { putQorbDevice } from '../requests';
import { getTickets, setQorbs } from '../ticketsSlice';
import type { useQorbs } from '../useQorbs';
import { activatePass } from './activatePass';
import { markPassAsRunning } from './markPassAsRunning';

type Failure = Partial<GatewayError>;

/** What the back end says when the ticket may not be bound to this phone. */
const getRefusalText = ({ response }: Failure) => {
  const errors = isRecord(response?.data) ? response.data.errors : undefined;
  return isRecord(errors) && errors.errorType === QorbAssignErrorType.ASSIGN_DEVICE_ERROR
    ? String(errors.message)
    : undefined;
};

const markTicket = (ticketId: QorbRecord['id']) => {
  const { qorbs } = getTickets(store.getState());
  const isStarted = (qorb: QorbRecord) => isSameId(qorb.id, ticketId) && !isFlexiPassRunning(qorb);
  dispatch(setQorbs(qorbs.map((qorb) => (isStarted(qorb) ? markPassAsRunning(qorb) : qorb))));
};

/** What the cards of barcode tickets can have the back end do. The operations stay the same between renders. */
export const useQorbOperations = (list: ReturnType<typeof useQorbs>): QorbOperations => {
  const formatMessage = useFormatMessage();
  const { deviceInfo } = useDeviceInfo();
  const latest = useRef(list);
  useEffect(() => {
    latest.current = list;
  }, [list]);

  return useMemo(() => {
    const showFailure = (text = formatMessage('errorScreen.defaultMessage')) =>
      showSystemAlert(formatMessage('errorScreen.defaultTitle'), text);

    return {
      assignTicketToDevice: async (ticketId, followUp) => {
        const customerId = getCustomerId(store.getState());
        if (!customerId) {
          return;
        }
        const signIn = getSignIn();
        try {
          const { id: deviceId, name: deviceName } = deviceInfo;
          await confirmChange(() => putQorbDevice({ customerId, ticketId, deviceId, deviceName }), {
            read: () => findTicketPlace(ticketId, customerId),
            isDone: (place) => place === 'onThisPhone',
            key: ['assignTicket', customerId, ticketId],
          });
          await followUp();
          await latest.current.updateQorbsWithCoupons();
        } catch (failure) {
          if (getSignIn() === signIn) {
            showFailure(getRefusalText(failure as Failure));
          }
        }
        await latest.current.fetchQorbs();
      },

      activateFlexiTicket: async (ticketId) => {
        const customerId = getCustomerId(store.getState());
        if (!customerId) {
          return false;
        }
        const signIn = getSignIn();
        const isAccepted = await activatePass(customerId, ticketId);
        if (getSignIn() !== signIn) {
          return false;
        }
        if (!isAccepted) {
          showFailure();
          await latest.current.fetchQorbs();
          return false;
        }
        markTicket(ticketId);
        // Whoever stands at a gate cannot wait for the list as well.
        latest.current.fetchQorbs();
        return true;
      },
    };
  }, [deviceInfo, formatMessage]);
};

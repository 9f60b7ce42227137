import { type NavigationProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useSignInAgain } from '@/components/forms/useSignInAgain';
import { BannerPanel } from '@/components/status/BannerPanel';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { BannerState } from '@/config/home';
import { MenuRoutes } from '@/config/routes';
import type { MenuParameters } from '@/features/menu/menuParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Order } from '@/model/order/Order';
import { useDispatch, useSelector } from '@/store/hooks';
import { RefundDetails } from './dayTickets/RefundDetails';
import { LockedRefunds } from './LockedRefunds';
import type { RefundSheetHandle } from './RefundSheet';
import { checkRefund, fetchRefundDetails, requestRefund } from './refundOperations';
import {
  getRefundDetails,
  getRefundDetailsError,
  getRefundDetailsLoading,
  getRefundRequestIsRefunded,
  getRefundRequestIsSmartcard,
  getRefundRequestLoading,
} from './refundSelectors';
import { resetRefunds } from './refundsSlice';
import { ItsoRefundDetails } from './season/ItsoRefundDetails';
import { isItsoOrder } from './seasonRefund';
import { useTicketChange } from './useTicketChange';

/** Loads what the refund of an order needs, and shows the form that fits its tickets. */
export const RefundServices = ({ orderId }: { orderId: string }) => {
  const dispatch = useDispatch();
  const { order, config } = useSelector(getRefundDetails);
  const isLoading = useSelector(getRefundDetailsLoading);
  const error = useSelector(getRefundDetailsError);

  const load = useCallback(() => {
    if (orderId) {
      dispatch(fetchRefundDetails({ orderId }));
    }
  }, [dispatch, orderId]);
  // What an earlier visit has left in the store must not show.
  const [hasBegun, setHasBegun] = useState(false);
  useEffect(() => {
    load();
    setHasBegun(true);
  }, [load]);

  if (hasBegun && !isLoading && error) {
    return <LoadingFailed message={error} onRetry={load} />;
  }
  if (!hasBegun || isLoading || order?.id !== orderId) {
    return (
      <View testID="REFUNDS_LOADING">
        <ScreenLoading fixedHeight />
      </View>
    );
  }
  return config && <RefundSections order={order} onReload={load} />;
};

const LoadingFailed = ({ message, onRetry }: { message: string; onRetry: () => void }) => (
  <>
    <BannerPanel bannerState={BannerState.ATTENTION} title={message} />
    <PrimaryButton onPress={onRetry}>{useFormatMessage()('delivery.tryAgain')}</PrimaryButton>
  </>
);

const RefundSections = ({ order, onReload }: { order: Order; onReload: () => void }) => {
  const dispatch = useDispatch();
  const signInAgain = useSignInAgain();
  const navigation = useNavigation<NavigationProp<MenuParameters>>();
  const daySheet = useRef<RefundSheetHandle>(null);
  const seasonSheet = useRef<RefundSheetHandle>(null);
  const isLoading = useSelector(getRefundRequestLoading);
  const isRefunded = useSelector(getRefundRequestIsRefunded);
  const isSeasonRefund = useSelector(getRefundRequestIsSmartcard);
  const onTicketChange = useTicketChange();

  const isSeasonOrder = isItsoOrder(order);
  const hasDayTickets =
    !(order.isSmartcard() || order.isQorb()) ||
    order.hasSmartCarnetTrip() ||
    !order.hasSeasonTrip();

  // The refund of a season ticket ends on a screen of its own.
  useFocusEffect(
    useCallback(() => {
      if (isSeasonRefund && isRefunded !== null) {
        seasonSheet.current?.close();
        navigation.navigate(
          isRefunded ? MenuRoutes.ITSO_REFUNDS_SUCCESS : MenuRoutes.ITSO_REFUNDS_FAILURE,
        );
      }
    }, [isSeasonRefund, isRefunded, navigation]),
  );

  const ask = (isItso: boolean) => {
    const run = (operation: typeof requestRefund) => async () => {
      const { payload } = await dispatch(operation({ order, isItso }));
      if (payload && 'hasSignInExpired' in payload && payload.hasSignInExpired) {
        // The sheet would cover the log-in.
        (isItso ? seasonSheet : daySheet).current?.close();
        signInAgain();
      }
    };
    return { onSubmit: run(requestRefund), onCheck: run(checkRefund) };
  };

  const closeFailure = () => {
    daySheet.current?.close();
    if (isRefunded === false) {
      // With the same figures the same request would be refused again.
      onReload();
    }
  };

  return (
    <>
      {order.isRefundsLocked && <LockedRefunds />}
      {isSeasonOrder && (
        <ItsoRefundDetails
          ref={seasonSheet}
          order={order}
          isLoading={isLoading}
          openModal={() => seasonSheet.current?.open()}
          onTicketChange={onTicketChange}
          {...ask(true)}
        />
      )}
      {hasDayTickets && (
        <RefundDetails
          ref={daySheet}
          order={order}
          isLoading={isLoading}
          isRefunded={isRefunded}
          openModal={() => daySheet.current?.open()}
          onErrorPress={closeFailure}
          onSuccessPress={() => {
            daySheet.current?.close();
            navigation.goBack();
            dispatch(resetRefunds());
          }}
          onTicketChange={onTicketChange}
          {...ask(false)}
        />
      )}
    </>
  );
};

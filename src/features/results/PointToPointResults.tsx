import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { NUM_JOURNEYS_PER_SCREEN } from '@/config/journeyPlanner';
import { Routes } from '@/config/routes';
import { getOrderDetails } from '@/features/order/openOrder';
import { setFocusedDiscount } from '@/features/planner/journeyPlannerOperations';
import type { PlanParameters } from '@/features/planner/planParameters';
import { openInFreeTabs } from '@/services/openForms';
import { useDispatch } from '@/store/hooks';
import { styled } from '@/theme/styled';
import { CheaperTicketsModal } from './CheaperTicketsModal';
import { ServiceCardSkeleton } from './cards/ServiceCardSkeleton';
import { OrderModal } from './OrderModal';
import { getBlockHeight, ResultsHeader } from './ResultsHeader';
import { ServiceList } from './ServiceList';
import { SummaryStrip } from './SummaryStrip';
import { useSearch } from './search/useSearch';
import { useCollapse } from './useCollapse';
import { useResultsRecords } from './useResultsRecords';
import { useServiceList } from './useServiceList';

type PointToPointResultsProps = Pick<
  NativeStackScreenProps<PlanParameters, typeof Routes.PLAN_RESULTS>,
  'navigation'
>;

/** The trains found. For return tickets the outward ones come first, and then those back. */
export const PointToPointResults = ({ navigation }: PointToPointResultsProps) => {
  const dispatch = useDispatch();
  const state = useSearch();
  const list = useServiceList(state);
  const { search, isInward, isLoading, isOrdering, isError } = state;
  const records = useResultsRecords(state, list.isReturn, list.listed.length);

  const isBusy = isLoading || isOrdering;
  const hasOffer = list.isOysterCheaper && !isBusy;
  const [headerHeight, setHeaderHeight] = useState(30);
  const blockHeight = getBlockHeight(hasOffer);
  const collapse = useCollapse(blockHeight, headerHeight);

  const openDelivery = useEffectEvent(() => {
    state.finishOrder();
    const { orderId, deviceToken } = getOrderDetails();
    openInFreeTabs(() => navigation.navigate(Routes.PLAN_DELIVERY, { orderId, deviceToken }));
  });
  const isOrdered = (state.singleStep ?? state.returnStep) === 'orderSuccess';
  useEffect(() => {
    if (isOrdered) openDelivery();
  }, [isOrdered]);

  const goBack = (realTime = false) => {
    if (isInward) {
      records.forgetReturnList();
      state.startOver(realTime);
    } else {
      navigation.goBack();
    }
  };

  const isReturnList = isInward && list.isReturn;
  const timeband = isReturnList ? search.returnTimeband : search.outboundTimeband;
  const [first] = isBusy || isReturnList ? [] : list.listed;

  return (
    <DefaultSafeAreaView edges={['top', 'left', 'right']}>
      <Body>
        <ResultsHeader
          navigation={navigation}
          isReturnList={isReturnList}
          onGoBack={goBack}
          offer={
            hasOffer
              ? { oysterPrice: list.oysterPrice, ticketPrice: list.cheapestPrice }
              : undefined
          }
          collapse={collapse}
        >
          <SummaryStrip
            planner={state.planner}
            isReturnList={isReturnList}
            date={first?.journey.getDepartureDateTime(false) ?? timeband?.datetime}
            onAddDiscount={() => {
              dispatch(setFocusedDiscount(true));
              navigation.goBack();
            }}
          />
        </ResultsHeader>
        {isBusy ? (
          <Loading>
            <ServiceCardSkeleton numberOfItems={NUM_JOURNEYS_PER_SCREEN} marginTop={blockHeight} />
          </Loading>
        ) : (
          <ServiceList
            key={state.direction}
            state={state}
            list={list}
            blockHeight={blockHeight}
            collapse={collapse}
            onHeaderHeight={setHeaderHeight}
            onEarlier={() => {
              if (list.isReturn && state.services.isEarliestReturn()) return;
              collapse.expand();
              records.markSearch('earlier');
              state.searchEarlier();
            }}
            onLater={() => {
              if (state.searchLater()) {
                records.markSearch('later');
                collapse.expandSlowly();
              }
            }}
            onRealTime={() =>
              isInward ? goBack(!search.realTime) : state.searchRealTime(!search.realTime)
            }
          />
        )}
      </Body>
      <OrderModal
        isVisible={isOrdering || isError}
        isError={isError}
        lastApiError={state.lastApiError}
        reason={state.failureReason}
        onDismiss={state.dismissError}
      />
      <CheaperTicketsModal />
    </DefaultSafeAreaView>
  );
};

const Body = styled.View({ flex: 1, overflow: 'hidden' });

const Loading = styled.View(({ theme }) => ({ paddingHorizontal: theme.paddings.md }));

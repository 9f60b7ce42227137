import { type NavigationProp, type RouteProp, useNavigation } from '@react-navigation/native';
import { useSelector } from '@xstate/react';
import { useCallback, useContext, useMemo, useRef, useState } from 'react';
import { Animated, FlatList, type View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { ToggleButton } from '@/components/buttons/ToggleButton';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { JourneyDirections } from '@/config/journeyPlanner';
import { Routes } from '@/config/routes';
import { BasketButton } from '@/features/planner/BasketButton';
import type { PlanParameters } from '@/features/planner/planParameters';
import { PointToPointContext } from '@/features/results/search/PointToPointContext';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Fare } from '@/model/journeyPlan/Fare';
import { styled } from '@/theme/styled';
import { ServiceCardSkeleton } from '../cards/ServiceCardSkeleton';
import { OrderModal } from '../OrderModal';
import { chooseFare, type FareChoice } from './chooseFare';
import { FareCard } from './FareCard';
import { NoFares } from './NoFares';
import { getOfferedFares } from './offeredFares';
import { useCollapsingHeader } from './useCollapsingHeader';

interface OtherFaresProps {
  route: Pick<RouteProp<PlanParameters, typeof Routes.PLAN_OTHER_FARES>, 'params'>;
}

/** All fares for a service, by class. */
export const OtherFares = ({ route }: OtherFaresProps) => {
  const { service, fares, selectedOutwardFare, cheapestInwardPrice, cheapestJourneyPrice } =
    route.params;
  const formatMessage = useFormatMessage();
  const navigation = useNavigation<NavigationProp<PlanParameters>>();
  const [isFirstClass, setIsFirstClass] = useState(false);
  const title = useRef<View>(null);
  const list = useRef<FlatList<Fare>>(null);
  const header = useCollapsingHeader();
  useOnLoadFocus(title);

  const { pointToPointService } = useContext(PointToPointContext);
  const isReturn = useSelector(pointToPointService, (search) => search?.matches('return') ?? false);
  const isLoading = useSelector(pointToPointService, (search) => search?.hasTag('loading'));
  const isOrdering = useSelector(pointToPointService, (search) => search?.hasTag('orderLoading'));
  const search = useSelector(pointToPointService, (latest) => latest?.context.search);
  const [openedFrom] = useState(search);

  const context = useMemo(
    () => ({
      selectedOutwardFare,
      isReturn,
      direction: selectedOutwardFare ? JourneyDirections.INWARD : JourneyDirections.OUTWARD,
      cheapestInwardPrice,
      cheapestJourneyPrice,
    }),
    [selectedOutwardFare, isReturn, cheapestInwardPrice, cheapestJourneyPrice],
  );
  const offered = useMemo(
    () => getOfferedFares(fares, isFirstClass, context),
    [fares, isFirstClass, context],
  );

  const handleAddToBasket = useCallback(
    (choice: FareChoice) => {
      const isWayBack = selectedOutwardFare !== undefined;
      // The screen may have been open while the train left, or while a railcard expired and the list was searched anew.
      const isOver = service.isHistoric() || search !== openedFrom;
      if (
        pointToPointService &&
        (isOver || chooseFare(pointToPointService, service.journey, isWayBack, choice))
      ) {
        navigation.navigate(Routes.PLAN_RESULTS, undefined, { pop: true });
      }
    },
    [pointToPointService, service, selectedOutwardFare, navigation, search, openedFrom],
  );

  const showClass = (isFirst: boolean) => {
    setIsFirstClass(isFirst);
    list.current?.scrollToOffset({ offset: 0 });
    header.expand();
  };

  return (
    <DefaultSafeAreaView edges={['top', 'left', 'right']}>
      <Body>
        {isLoading ? (
          <Loading>
            <ServiceCardSkeleton
              numberOfItems={5}
              marginTop={header.headerHeight}
              style={{ marginTop: 0 }}
            />
          </Loading>
        ) : (
          <List
            ref={list}
            data={offered}
            keyExtractor={({ id }, place) => id ?? `${place}`}
            renderItem={({ item }) => (
              <FareCard fare={item} handleAddToBasket={handleAddToBasket} {...context} />
            )}
            ListEmptyComponent={isOrdering ? null : NoFares}
            onScroll={header.onScroll}
            scrollEventThrottle={16}
            $headerHeight={header.headerHeight}
          />
        )}
        <HeaderBlock>
          <Title style={header.titleStyle}>
            <NavigationHeader
              focusRef={title}
              title={formatMessage('planScreen.results.otherFares.title')}
              titleSRLabel={formatMessage('planScreen.results.otherFares.sr.title')}
              onGoBackPressed={navigation.goBack}
              rightSection={<BasketButton />}
              multiLine
              style={{ flex: 1, paddingVertical: 0 }}
            />
          </Title>
          <ToggleButton
            value={isFirstClass}
            onToggle={showClass}
            labelLeft={formatMessage('planScreen.results.otherFares.standard')}
            labelRight={formatMessage('planScreen.results.otherFares.firstClass')}
            accessibilityLabelLeftKey="planScreen.results.otherFares.standard"
            accessibilityLabelRightKey="planScreen.results.otherFares.firstClass"
          />
        </HeaderBlock>
      </Body>
      <OrderModal isVisible={isOrdering} />
    </DefaultSafeAreaView>
  );
};

const Body = styled.View({ flex: 1, overflow: 'hidden' });

const Loading = styled.View(({ theme }) => ({ paddingHorizontal: theme.paddings.md }));

const List = styled(FlatList).attrs<{ $headerHeight: number }>(({ theme, $headerHeight }) => ({
  contentContainerStyle: {
    paddingTop: $headerHeight,
    paddingBottom: 100,
    paddingHorizontal: theme.paddings.md,
  },
}))<{ $headerHeight: number }>({ flex: 1 });

const HeaderBlock = styled.View(({ theme }) => ({
  position: 'absolute',
  top: 0,
  left: 0,
  right: 0,
  paddingBottom: theme.paddings.xs,
  backgroundColor: theme.semantic.background.app,
}));

const Title = styled(Animated.View)({ overflow: 'hidden' });

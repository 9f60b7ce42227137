import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Routes } from '@/config/routes';
import { getBasket } from '@/features/order/basketSlice';
import type { PlanParameters } from '@/features/planner/planParameters';
import { describeOrderedFare } from '@/features/results/fares/describeOrderedFare';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { FareOrder } from '@/model/order/FareOrder';
import { store } from '@/store/handle';
import { MoreInfoRow, PassengersRow } from './fareRows';
import { JourneyCard } from './JourneyCard';
import { SummaryLine, SummaryText } from './summaryElements';

interface FareCardProps {
  fare: FareOrder;
  /** The trip's `id`. */
  tripId: string;
  isCheapest?: boolean;
  /** The second ticket of a trip with one for each direction. */
  isWayBack?: boolean;
}

/** A day ticket in the order: its trains, passengers, price and conditions. */
export const FareCard = ({ fare, tripId, isCheapest, isWayBack = false }: FareCardProps) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation<NavigationProp<PlanParameters>>();
  const isReturn = fare.isReturn();
  const name = fare.ticketTypeCode?.name;
  const route = fare.routeCode?.description;
  const conditions = formatMessage(
    asMessageId(`tickettype.${fare.ticketTypeCode?.code}`),
    undefined,
    '',
  );
  const description = [conditions, route].filter(Boolean).join('\n');

  const openDetails = () => {
    const { services, paidServices } = getBasket(store.getState());
    const { outboundService, returnService } = services[tripId] ?? paidServices[tripId] ?? {};
    const chosen = isWayBack ? returnService : outboundService;
    navigation.navigate(Routes.FARE_MORE_INFO, {
      fare: chosen?.fare ?? describeOrderedFare(fare),
      returnFare: isWayBack || isReturn ? undefined : returnService?.fare,
      overallPrice: fare.getTotalPrice(),
    });
  };

  return (
    <>
      {isWayBack && <SummaryLine />}
      <JourneyCard fare={fare} showLabels={isReturn} isCheapest={isCheapest} />
      {isReturn && <JourneyCard fare={fare} showLabels isReturn />}
      <SummaryLine />
      <PassengersRow fare={fare} />
      <SummaryLine />
      <MoreInfoRow infoValue={[name, description].join(', ')} onPress={openDetails}>
        <SummaryText $isStrong>{name}</SummaryText>
        {description !== '' && <SummaryText>{description}</SummaryText>}
      </MoreInfoRow>
    </>
  );
};

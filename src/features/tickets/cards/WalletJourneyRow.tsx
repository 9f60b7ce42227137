import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { WalletTicketStatus } from '@/config/orders';
import { Routes } from '@/config/routes';
import { FallbackStationCrsByNlc } from '@/config/stations';
import { AddCommonJourneyModal } from '@/features/commonJourneys/AddCommonJourneyModal';
import type { StationRecord } from '@/model/Station';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import type { TicketsParameters } from '../ticketsParameters';
import { JourneyRow } from './JourneyRow';
import { useLiveRoute } from './useLiveRoute';
import { getShownJourney, type WalletTicketDetails } from './walletTicket';

/** London's terminals have live trains together, as one station. */
const toLiveStation = (station?: StationRecord): StationRecord | undefined => {
  const crs = FallbackStationCrsByNlc[station?.nlc ?? ''];
  return station && crs ? { ...station, crs, isGroupStation: false } : station;
};

interface WalletJourneyRowProps {
  details: WalletTicketDetails;
  ticketState?: WalletTicketStatus;
  isReturnShown: boolean;
}

/** The journey of a ticket in the direction shown, which leads to its trains while the ticket is valid. */
export const WalletJourneyRow = ({
  details,
  ticketState,
  isReturnShown,
}: WalletJourneyRowProps) => {
  const navigation = useNavigation<NavigationProp<TicketsParameters>>();
  const { showTicketWalletDayJourneyInfo } = useFeatureFlags();
  const { modal, openLiveRoute } = useLiveRoute();
  const { shownFare, from, to, departure, arrival, isExpired } = getShownJourney(
    details,
    isReturnShown,
  );
  const isSeason = details.fare.isSeason();
  const isActive = ticketState === WalletTicketStatus.ACTIVE;
  const isForOneTrain = !isSeason && departure !== undefined;
  const isPressable = isActive && !isExpired && (!isForOneTrain || showTicketWalletDayJourneyInfo);

  const open = () => {
    const realtimeJourney = { from: toLiveStation(from), to: toLiveStation(to) };
    if (isForOneTrain) {
      navigation.navigate(Routes.PLAN_JOURNEY_INFORMATION, {
        realtimeJourney: { ...realtimeJourney, departureTime: departure.formatISOForAPI() },
        itemKey: 0,
        canBuyTickets: false,
      });
    } else {
      openLiveRoute(realtimeJourney.from, realtimeJourney.to);
    }
  };

  return (
    <>
      <JourneyRow
        isSeason={isSeason && !isReturnShown}
        departureTime={departure?.formatTime()}
        arrivalTime={arrival?.formatTime()}
        origin={from?.name}
        destination={to?.name}
        hasAssistedTravel={shownFare.hasAssistedTravel()}
        hasLiveUpdates={isSeason && isActive && !isReturnShown}
        onPress={isPressable ? open : undefined}
      />
      <AddCommonJourneyModal ref={modal} />
    </>
  );
};

import { useRef, useState } from 'react';
import type { DateTimePickerHandle } from '@/components/forms/DateTimePicker';
import { ActionModal, type ActionModalHandle } from '@/components/modals/ActionModal';
import { ScreenError } from '@/components/status/ScreenError';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { AnalyticsPurchaseTrigger } from '@/config/analyticsNames';
import { TicketTypes } from '@/config/journeyPlanner';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { useTask } from '@/services/tasks/useTask';
import { useDispatch } from '@/store/hooks';
import { styled } from '@/theme/styled';
import { setSeasonFlexiStartDate } from '../journeyPlannerOperations';
import type { DateChoice } from '../plannerChoices';
import { FavouriteCard } from './FavouriteCard';
import { FavouritesInvitation } from './FavouritesInvitation';
import type { FavouriteTicket } from './requests';
import { TravelDatePicker } from './TravelDatePicker';
import { type BuyAgainSource, useBuyAgain } from './useBuyAgain';
import type { Favourites } from './useFavourites';

const source: BuyAgainSource = {
  searchType: 'Favourite',
  trigger: AnalyticsPurchaseTrigger.REORDER_FAVOURITE,
  getTicketType: ({ isSeason }, [fare]) => {
    if (isSeason) {
      return TicketTypes.SEASON_FLEXI;
    }
    return fare?.isReturn() ? TicketTypes.RETURN : TicketTypes.SINGLE;
  },
};

export const FavouritesTab = (favourites: Favourites) => {
  const { favouriteTickets, loadingFavouriteTickets, loadingTicketTypes } = favourites;
  const { isAuthenticated } = useSession();

  if (!isAuthenticated) {
    return <FavouritesInvitation isGuest />;
  }
  if (favourites.isUnread) {
    return <Unread onRetry={favourites.fetchFavouriteTickets} />;
  }
  if (!favouriteTickets?.length) {
    return loadingFavouriteTickets ? (
      <ScreenLoading fixedHeight />
    ) : (
      <FavouritesInvitation isGuest={false} />
    );
  }
  return loadingTicketTypes ? (
    <ScreenLoading fixedHeight />
  ) : (
    <FavouriteList {...favourites} favouriteTickets={favouriteTickets} />
  );
};

const Unread = ({ onRetry }: { onRetry: () => Promise<unknown> }) => {
  const { run: retry, isRunning: isRetrying } = useTask(onRetry);
  return isRetrying ? (
    <ScreenLoading fixedHeight />
  ) : (
    <Failure>
      <ScreenError errorMsg="planScreen.favourites.errorGetTickets" onRetry={retry} />
    </Failure>
  );
};

const FavouriteList = ({
  favouriteTickets,
  stationsFromApi,
  ticketTypes,
  removingId,
  removeFavourite,
}: Favourites & { favouriteTickets: readonly FavouriteTicket[] }) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { buyAgain, buyingId } = useBuyAgain(source);
  const [selected, setSelected] = useState<FavouriteTicket>();
  const datePicker = useRef<DateTimePickerHandle>(null);
  const removal = useRef<ActionModalHandle>(null);
  const failure = useRef<ActionModalHandle>(null);

  const getStationName = (code?: string) => stationsFromApi?.find(({ nlc }) => nlc === code)?.name;

  const remove = async () => {
    try {
      if (selected) {
        await removeFavourite(selected.id);
      }
    } catch {
      failure.current?.setModalVisible(true);
    }
  };

  const buy = (date: DateChoice) => {
    if (!selected) {
      return;
    }
    if (selected.isSeason) {
      dispatch(setSeasonFlexiStartDate({ selectedDate: date.selectedDate }));
    }
    buyAgain(selected.id, selected, date);
  };

  return (
    <List>
      {favouriteTickets.map((ticket) => (
        <FavouriteCard
          key={ticket.id}
          ticket={ticket}
          origin={getStationName(ticket.origin)}
          destination={getStationName(ticket.destination)}
          ticketType={ticketTypes?.find((type) => type?.code === ticket.ticketType)?.name}
          isRemoving={ticket.id === removingId}
          onRemove={() => {
            setSelected(ticket);
            removal.current?.setModalVisible(true);
          }}
          isBuying={ticket.id === buyingId}
          isDisabled={buyingId !== undefined}
          onBuyAgain={() => {
            setSelected(ticket);
            datePicker.current?.open();
          }}
        />
      ))}
      <TravelDatePicker ref={datePicker} onConfirm={buy} />
      <ActionModal
        ref={removal}
        modalType="removeFavouriteTicket"
        onAgree={remove}
        onClose={() => setSelected(undefined)}
      />
      <ActionModal
        ref={failure}
        modalType="requestWifiError"
        text={formatMessage('planScreen.favourites.errorGetTickets')}
        hideLeftButton
      />
    </List>
  );
};

const Failure = styled.View(({ theme }) => ({ padding: theme.paddings.lg }));

const List = styled.View(({ theme }) => ({ gap: theme.margins.md, padding: theme.paddings.md }));

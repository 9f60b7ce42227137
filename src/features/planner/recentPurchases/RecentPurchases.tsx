/*
 * Lists recent purchases as cards and buys one again for a newly picked date. The outer component
 * decides between nothing, a loading state and the list, and the inner one runs the purchase.
 * Pressing a card stores its entry and opens the one date picker that all cards share; confirming
 * a date prepares the stored fare with its order and hands both to useBuyAgain. The picker knows
 * nothing of the entry, so the selection has to be stored before a date can be confirmed.
 */
import { useMemo, useRef, useState } from 'react';
import type { DateTimePickerHandle } from '@/components/forms/DateTimePicker';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { BaseText } from '@/components/text/BaseText';
import { AnalyticsPurchaseTrigger } from '@/config/analyticsNames';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Order } from '@/model/order/Order';
import { useSession } from '@/services/session/useSession';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { styled } from '@/theme/styled';
import { prepareFare } from '../favourites/fareRecord';
import { getComparedFareId } from '../favourites/orderKnownFare';
import type { FavouriteTicket } from '../favourites/requests';
import { TravelDatePicker } from '../favourites/TravelDatePicker';
import { type BuyAgainSource, useBuyAgain } from '../favourites/useBuyAgain';
import { RecentPurchaseCard } from './RecentPurchaseCard';
import { getRecentEntries, type RecentEntry } from './recentEntries';

/**
 * Kept outside the component so that useBuyAgain receives the same object on every render.
 */
const source: BuyAgainSource = {
  searchType: 'Recent',
  trigger: AnalyticsPurchaseTrigger.REORDER_RECENT_PURCHASES,
  getSeasonFareId: getComparedFareId,
};

type RecentPurchasesProps = {
  orders?: readonly Order[];
  loadingOrders: boolean;
  favouriteTickets?: readonly FavouriteTicket[];
  loadingFavouriteTickets: boolean;
};

/** The customer's latest purchases, to buy again for another day. */
export const RecentPurchases = ({
  orders,
  loadingOrders,
  favouriteTickets,
  loadingFavouriteTickets,
}: RecentPurchasesProps) => {
  const { isAuthenticated } = useSession();
  const { enableFavourites } = useFeatureFlags();
  // Computed before the early returns below, because hooks must run in the same order on every
  // render. Missing orders give an empty list.
  const entries = useMemo(() => getRecentEntries(orders), [orders]);

  if (!isAuthenticated) {
    return null;
  }
  // Orders that are being reloaded stay on screen, since the loading state needs them to be
  // absent. Loading favourites replaces the list in any case.
  if ((loadingOrders && !orders) || loadingFavouriteTickets) {
    return <ScreenLoading fixedHeight />;
  }
  return enableFavourites && entries.length > 0 ? (
    <EntryList entries={entries} favouriteTickets={favouriteTickets} />
  ) : null;
};

const EntryList = ({
  entries,
  favouriteTickets,
}: Pick<RecentPurchasesProps, 'favouriteTickets'> & { entries: readonly RecentEntry[] }) => {
  const formatMessage = useFormatMessage();
  // While buyingId is set, every card is disabled, and the card with that fare ID shows as buying.
  // The check for undefined keeps a fare without an ID from looking busy when nothing is being
  // bought.
  const { buyAgain, buyingId } = useBuyAgain(source);
  // Keeps its value after the picker closes; the next press on a card overwrites it.
  const [selected, setSelected] = useState<RecentEntry>();
  const datePicker = useRef<DateTimePickerHandle>(null);

  return (
    <List>
      <Title>{formatMessage('planScreen.favourites.recentPurchases')}</Title>
      <TravelDatePicker
        ref={datePicker}
        title={formatMessage('planScreen.favourites.pickOutboundDate')}
        onConfirm={(date) => {
          // Nothing is selected until a card has been pressed, so a confirmation without an entry
          // does nothing.
          if (selected) {
            const { fare, order } = selected;
            buyAgain(fare.fareId, prepareFare(fare, order), date);
          }
        }}
      />
      {entries.map((entry) => (
        <RecentPurchaseCard
          key={entry.tripId}
          entry={entry}
          favouriteTickets={favouriteTickets}
          isBuying={buyingId !== undefined && buyingId === entry.fare.fareId}
          isDisabled={buyingId !== undefined}
          onBuyAgain={() => {
            setSelected(entry);
            datePicker.current?.open();
          }}
        />
      ))}
    </List>
  );
};

const List = styled.View(({ theme }) => ({ gap: theme.margins.md, padding: theme.paddings.md }));

const Title = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 600,
}));

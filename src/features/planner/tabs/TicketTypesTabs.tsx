/*
 * Draws the ticket type tabs, checks the travellers and starts the search that fits the tab. The
 * ticket type in the store links the parts: selecting a tab dispatches it, and useActiveTab moves
 * the tabs when something else has changed it. Traveller errors are computed here on each render
 * and go both to the tabs for display and to useTicketSearch. A parent can drive the active tab
 * and the search through the ref.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { useRedrawAfterAMinute } from '@/components/status/useRedrawAfterAMinute';
import { Tab } from '@/components/tabs/Tab';
import { Tabs, type TabsHandle } from '@/components/tabs/Tabs';
import { TicketTypes } from '@/config/journeyPlanner';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getTotalGeneralTicketRailcards } from '@/model/journeyPlan/passengers';
import { useSession } from '@/services/session/useSession';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useDispatch, useSelector } from '@/store/hooks';
import { HeartFilledNew } from '@/theme/icons/controls';
import { ReturnNew, SeasonFilledNew, SingleNew } from '@/theme/icons/tickets';
import { styled } from '@/theme/styled';
import { setTicketType } from '../journeyPlannerOperations';
import { getJourneyPlanner } from '../journeyPlannerSelectors';
import { isNowOrInThePast, isTodayOrInThePast } from './londonDates';
import { ReturnTicketTab } from './ReturnTicketTab';
import { SeasonFlexiTicketTab } from './SeasonFlexiTicketTab';
import { SingleTicketTab } from './SingleTicketTab';
import { useRailcards } from './useRailcards';
import { useTicketSearch } from './useTicketSearch';

export type TicketTypesTabsHandle = {
  /** Acts like a press on the active tab's search button. */
  submitFindTickets: () => void;
  /** Acts like a press on the tab. */
  setActiveTab: (index: number, label: string) => void;
};

type TicketTypesTabsProps = {
  ref?: Ref<TicketTypesTabsHandle>;
  /** True if a station is missing or both are the same. */
  stationError: boolean;
  /** Called first on every press of a search button, even if something is missing. */
  onFindTickets: () => void;
  /** The content of the Favourites tab. */
  favourites: ReactNode;
};

/** One tab for each ticket type, with the options that its search needs. */
export const TicketTypesTabs = ({
  ref,
  stationError,
  onFindTickets,
  favourites,
}: TicketTypesTabsProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { enableSeasonTickets, enableFavourites } = useFeatureFlags();
  const { ticketType, generalTicket, seasonFlexiTicket } = useSelector(getJourneyPlanner);
  const { adults, children, outboundDate, inboundDate } = generalTicket;
  const tabs = useActiveTab(ticketType);
  useRailcards(useSession().customerId);
  // Both render again, as the earliest possible time has changed.
  useIsFocused();
  useRedrawAfterAMinute();

  // At least one traveller is needed; a single child is enough.
  const passengerError = adults + children === 0;
  // Allows at most one railcard per traveller: 1 adult with 2 railcards is an error, 2 adults with
  // 2 are not.
  const railcardsError = getTotalGeneralTicketRailcards({ generalTicket }) > adults + children;
  const { onFindTimesSubmit, onFindSeasonTicketsSubmit } = useTicketSearch({
    onFindTickets,
    stationError,
    ticketError: passengerError || railcardsError,
  });
  // A link may have set a ticket type that has no tab here.
  const findTickets = (tab: string, ...others: string[]) => {
    // The extra types are those the tab accepts besides its own. An open return thus stays one
    // when searched from the return tab, while an unrelated type is replaced by the tab's own.
    if (![tab, ...others].includes(ticketType)) {
      dispatch(setTicketType(tab));
    }
    onFindTimesSubmit();
  };
  // Shared by the single and return tabs. Whether the date has passed is worked out again on every
  // render, which is why the redraws above matter.
  const search = {
    passengerError,
    railcardsError,
    isOutboundNowOrInThePast: isNowOrInThePast(outboundDate.selectedDate),
  };

  // Has no dependency list, so the handle is rebuilt after every render and its methods use the
  // current ticket type and search callbacks.
  useImperativeHandle(ref, () => ({
    submitFindTickets: () =>
      ticketType === TicketTypes.SEASON_FLEXI ? onFindSeasonTicketsSubmit() : onFindTimesSubmit(),
    // Does nothing while the tabs aren't mounted.
    setActiveTab: (index, label) => tabs.current?.onTabPress(index, label),
  }));

  // An empty label is ignored, so it can't overwrite the ticket type in the store.
  return (
    <Tabs ref={tabs} tabSelect={(label) => label && dispatch(setTicketType(label))}>
      <Tab label={formatMessage('planScreen.widget.singleTicket.tabLabel')} icon={SingleNew}>
        <Body>
          <SingleTicketTab {...search} onFindTickets={() => findTickets(TicketTypes.SINGLE)} />
        </Body>
      </Tab>
      <Tab label={formatMessage('planScreen.widget.returnTicket.tabLabel')} icon={ReturnNew}>
        <Body>
          <ReturnTicketTab
            {...search}
            onFindTickets={() => findTickets(TicketTypes.RETURN, TicketTypes.OPEN_RETURN)}
            isInboundNowOrInThePast={isNowOrInThePast(inboundDate.selectedDate)}
          />
        </Body>
      </Tab>
      {enableSeasonTickets && (
        <Tab label={formatMessage('planScreen.widget.seasonFlexi.tabLabel')} icon={SeasonFilledNew}>
          <Body>
            <SeasonFlexiTicketTab
              onFindTickets={onFindSeasonTicketsSubmit}
              isSeasonStartInThePast={isTodayOrInThePast(seasonFlexiTicket.startDate.selectedDate)}
            />
          </Body>
        </Tab>
      )}
      {enableFavourites && (
        <Tab label={formatMessage('planScreen.widget.favourites.tabLabel')} icon={HeartFilledNew}>
          {favourites}
        </Tab>
      )}
    </Tabs>
  );
};

/** Switches to the tab of a ticket type that was chosen by a link or in a date picker. */
const useActiveTab = (ticketType: string) => {
  const { enableSeasonTickets, enableFavourites } = useFeatureFlags();
  const tabs = useRef<TabsHandle>(null);
  useEffect(() => {
    // Must list the types in the same order, and under the same flags, as the tabs are drawn
    // above, because only the position is passed on. With both flags on, FAVOURITES has index 3;
    // without season tickets it moves to 2.
    const shown: readonly string[] = [
      TicketTypes.SINGLE,
      TicketTypes.RETURN,
      ...(enableSeasonTickets ? [TicketTypes.SEASON_FLEXI] : []),
      ...(enableFavourites ? [TicketTypes.FAVOURITES] : []),
    ];
    // An open return has no tab of its own and shares the one for returns.
    const index = shown.indexOf(
      ticketType === TicketTypes.OPEN_RETURN ? TicketTypes.RETURN : ticketType,
    );
    // A type without a tab gives -1, and the tab that is already active stays. This covers a
    // season ticket type while its flag is off; the effect runs again if the flag changes.
    if (index >= 0) {
      tabs.current?.setActiveTab(index);
    }
  }, [ticketType, enableSeasonTickets, enableFavourites]);
  return tabs;
};

/**
 * Wraps the three search tabs; the favourites content is placed in its tab without this padding.
 */
const Body = styled.View(({ theme }) => ({
  gap: theme.margins.sm,
  padding: theme.paddings.md,
}));

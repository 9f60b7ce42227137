/*
 * Runs the season results screen, which shows a skeleton, a list of fares or the cards of the
 * kinds, depending on the search and on whether a kind is open. The planner's form in the store
 * feeds the searches, and a chosen end date adds one for a custom length. Opening a kind keeps its
 * fares together with the search and the choices that produced them, so that a later change can be
 * judged against them. Pressing a fare goes to the order hook, which is given a check for closing
 * outdated lists.
 */
import { type NavigationProp, useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useAccessibilityFocus } from '@/components/accessibility/useAccessibilityFocus';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { ErrorModal } from '@/components/modals/ErrorModal';
import { useRedrawAfterAMinute } from '@/components/status/useRedrawAfterAMinute';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { FirebaseRemoteConfig } from '@/config/remoteConfig';
import { Routes } from '@/config/routes';
import { FlexiSeasonDemographic, JPResultsCustomType, JPResultsType } from '@/config/seasonTickets';
import { setSeasonFlexiDaysPerWeek } from '@/features/planner/journeyPlannerOperations';
import { getJourneyPlanner } from '@/features/planner/journeyPlannerSelectors';
import type { SeasonFlexiTicket } from '@/features/planner/plannerChoices';
import type { PlanParameters } from '@/features/planner/planParameters';
import { isSeasonSearchOver, renewSeasonSearch } from '@/features/planner/tabs/renewSearch';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useFirebaseRemoteConfig } from '@/services/remoteConfig';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useDispatch, useSelector } from '@/store/hooks';
import { styled } from '@/theme/styled';
import { OrderModal } from '../OrderModal';
import { CustomSeasonResults } from './CustomSeasonResults';
import { NoSeasonResults } from './NoSeasonResults';
import { SeasonFareList } from './SeasonFareList';
import { SeasonGroups } from './SeasonGroups';
import { SeasonResultsHeader } from './SeasonResultsHeader';
import type { SeasonTicket } from './SeasonTicket';
import { ServiceCardSkeleton } from './ServiceCardSkeleton';
import { isWeeklyCapAvailable } from './seasonGroups';
import { TravelDaysSelect } from './TravelDaysSelect';
import { useSeasonOrder } from './useSeasonOrder';
import { useSeasonRecords } from './useSeasonRecords';
import { useSeasonSearches } from './useSeasonSearches';
import type { CustomDate } from './useSeasonTickets';
import { WeeklyCapping } from './WeeklyCapping';

type Fares = readonly SeasonTicket[];

interface SeasonResultsProps {
  navigation: Pick<NavigationProp<PlanParameters>, 'navigate' | 'goBack'>;
  /** Given season fares, the screen shows them instead of searching. */
  route: { params?: { reorderSeasonTicket?: Fares } };
}

interface Group {
  readonly name: string;
  readonly fares: Fares;
  /** The search that has found them, and the form's choices for it. */
  readonly searchId: string;
  /**
   * Kept as they were when the kind was opened, because the form may change or be reset while the
   * list is open.
   */
  readonly choices: SeasonFlexiTicket;
}

/** The kind whose fares are listed. It closes once they must not be sold any more. */
const useOpenedGroup = (searchId: string, choices: SeasonFlexiTicket) => {
  const [group, setGroup] = useState<Group>();
  // Used while rendering and also handed to the order hook. The result tells the caller that the
  // fares are over, since the new state only shows in the next render.
  const closeIfOver = () => {
    const isOver = group !== undefined && isSeasonSearchOver(group.choices);
    if (isOver) {
      setGroup(undefined);
    }
    return isOver;
  };
  // With the same date, a discount or a railcard has come late. With another one, the form has begun anew, as it does
  // when a sign-in has expired: what was chosen before stays.
  if (group && group.searchId !== searchId && group.choices.startDate === choices.startDate) {
    // Setting state while rendering makes React start again before anything outdated is shown. It
    // cannot go on for ever, because the condition fails without a group. The start dates are
    // compared by identity, so a newly created date object counts as another date even for the
    // same day.
    setGroup(undefined);
  } else {
    closeIfOver();
  }
  return {
    group,
    setGroup: (name: string, fares: Fares) => setGroup({ name, fares, searchId, choices }),
    closeGroup: () => setGroup(undefined),
    closeIfOver,
  };
};

/** The list may have been open overnight. */
const useRenewedSearch = () => {
  const isFocused = useIsFocused();
  useRedrawAfterAMinute();
  // There is no dependency list, so this runs after every render, including the one that comes
  // with time. The search is left alone while another screen is in front.
  useEffect(() => {
    if (isFocused) {
      renewSeasonSearch();
    }
  });
};

/** Season tickets between two stations: first the kinds, then the fares of the chosen kind. */
export const SeasonResults = ({ navigation, route }: SeasonResultsProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { mixpanelTrackEvent } = useMixpanel();
  const isCappingShown = useFirebaseRemoteConfig(FirebaseRemoteConfig.ENABLE_OVAL);
  const { seasonFlexiTicket } = useSelector(getJourneyPlanner);
  const [customDate, setCustomDate] = useState<CustomDate>();
  const { main, custom } = useSeasonSearches(customDate);
  const { group, setGroup, closeGroup, closeIfOver } = useOpenedGroup(
    main.searchId,
    seasonFlexiTicket,
  );
  useRenewedSearch();
  const { isOrdering, failure, forgetFailure, handleAddToBasket } = useSeasonOrder(closeIfOver);
  const header = useAccessibilityFocus();
  useOnLoadFocus(header.ref);

  const allFares = main.services?.allFares ?? [];
  // Undefined means that the kinds are shown. An opened kind goes before fares given by the route.
  const list = group?.fares ?? route.params?.reorderSeasonTicket;
  // An empty list from the route still selects the list view, but is filled with everything the
  // search has found.
  const listedFares = list?.length ? list : allFares;
  useSeasonRecords(main.services, list);

  const openGroup = (name: string, fares: Fares) => {
    setGroup(name, fares);
    // The content below the header is exchanged, so accessibility focus moves to the header
    // instead of being lost with the pressed card.
    header.setFocus();
  };
  // Records the choice before opening. The custom card calls openGroup directly and so leaves no
  // such record.
  const selectGroup = (name: string, fares: Fares) => {
    mixpanelTrackEvent(MIXPANEL_PROPERTY.SEASON_TICKET_TYPES_SELECTED, { season_type: name });
    openGroup(name, fares);
  };
  // Closes an open kind first. With fares from the route there is no group, so a single press
  // leaves the screen.
  const goBack = () => {
    if (group) {
      closeGroup();
      header.setFocus();
    } else {
      navigation.goBack();
    }
  };
  // The number goes into the form, from which the next search takes it.
  const updateDays = (days: number) => {
    mixpanelTrackEvent(MIXPANEL_PROPERTY.EDITS_DAYS_PER_WEEK, { stc_days: days });
    dispatch(setSeasonFlexiDaysPerWeek(days));
  };

  // Needs the remote switch, an open weekly kind and fares for which a cap is available.
  const hasCapping =
    isCappingShown && group?.name === JPResultsType.WS && isWeeklyCapAvailable(listedFares);
  const isFlexiOffered = seasonFlexiTicket.demographic !== FlexiSeasonDemographic.CHILD;
  // The taller header makes room for the capping panel. The same height pads the bottom of the
  // list and of the page with the kinds.
  const headerHeight = hasCapping ? 205 : 140;
  const noResults = <NoSeasonResults onAmend={navigation.goBack} />;

  // Loading comes first, so a new search hides even an open list until it has finished.
  return (
    <DefaultSafeAreaView edges={['top', 'left', 'right']}>
      <SeasonResultsHeader
        height={headerHeight}
        focusRef={header.ref}
        onGoBackPressed={goBack}
        onEditPress={navigation.goBack}
      >
        {hasCapping && (
          <WeeklyCapping
            onPress={() => navigation.navigate(Routes.PLAN_OYSTER_INFO, { isSeason: true })}
          />
        )}
      </SeasonResultsHeader>
      {main.loading ? (
        <Page>
          <ServiceCardSkeleton numberOfItems={5} />
        </Page>
      ) : list ? (
        <SeasonFareList
          fares={listedFares}
          handleAddToBasket={handleAddToBasket}
          noResults={noResults}
          paddingBottom={headerHeight}
        />
      ) : (
        <Page $paddingBottom={headerHeight}>
          {allFares.length === 0 ? (
            noResults
          ) : (
            <>
              <SeasonGroups fares={allFares} isFlexiOffered={isFlexiOffered} onSelect={selectGroup}>
                <CustomSeasonResults
                  seasonFlexiTicket={seasonFlexiTicket}
                  onTicketTypeSelect={(fares) => openGroup(JPResultsCustomType, fares)}
                  onCustomDateSelect={setCustomDate}
                  selectedCustomDate={customDate}
                  customSeasonServices={custom.services}
                  customSeasonLoading={custom.loading}
                />
              </SeasonGroups>
              <TravelDaysSelect daysPerWeek={seasonFlexiTicket.daysPerWeek} onUpdate={updateDays} />
            </>
          )}
        </Page>
      )}
      <OrderModal isVisible={isOrdering} />
      <ErrorModal
        isVisible={failure !== undefined}
        title={formatMessage('planScreen.results.orderModal.error.heading')}
        text={failure && formatMessage(asMessageId(failure))}
        onDismiss={forgetFailure}
      />
    </DefaultSafeAreaView>
  );
};

/**
 * Without a given padding the bottom gets none, as is the case for the skeleton.
 */
const Page = styled.ScrollView.attrs<{ $paddingBottom?: number }>(
  ({ theme, $paddingBottom = 0 }) => ({
    contentContainerStyle: { padding: theme.paddings.md, paddingBottom: $paddingBottom },
  }),
)({ flex: 1 });

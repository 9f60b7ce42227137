/*
 * Shows the two station boxes with the swap button, the error banner and the via or avoid row. The
 * stations come from the store; a choice is reported to the page, saved, and followed by a reset
 * of the purchase trigger. When the route names a first station, usePickers opens its search on
 * mounting, and the one for the other station some time after the first choice. The search handles
 * are shared through refs, so each box must receive its own.
 */
import { useEffect, useRef } from 'react';
import type { SelectStationModalHandle } from '@/components/stations/SelectStationModal';
import { BaseText } from '@/components/text/BaseText';
import { Config } from '@/config/Config';
import { TicketTypes } from '@/config/journeyPlanner';
import { StationTypes } from '@/config/stations';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { StationRecord } from '@/model/Station';
import { usePreloadedStations } from '@/services/stations';
import { resetPurchaseTicketTrigger } from '@/services/telemetry/analyticsSlice';
import { useDispatch, useSelector } from '@/store/hooks';
import { styled } from '@/theme/styled';
import { setStationFrom, setStationTo } from './journeyPlannerOperations';
import { getJourneyPlanner } from './journeyPlannerSelectors';
import { PlanAndBuyStationBox } from './PlanAndBuyStationBox';
import { PlanAndBuySwapButton } from './PlanAndBuySwapButton';
import { PlanAndBuyViaAvoid } from './PlanAndBuyViaAvoid';

/** Time to see the chosen station before the search for the other one opens. */
const NEXT_PICKER_MS = 2000;

type PlanAndBuyStationsProps = {
  /** The customer tried to search without choosing both stations. */
  isStationMissing: boolean;
  /**
   * Cannot be true together with isStationMissing, as the page compares the stations only when
   * both are chosen.
   */
  isSameStation: boolean;
  /** Called when the customer chooses either station. */
  onChoose: () => void;
  /** Opens the search for this station first, and then for the other one. */
  firstStation?: string;
};

export const PlanAndBuyStations = ({
  isStationMissing,
  isSameStation,
  onChoose,
  firstStation,
}: PlanAndBuyStationsProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { ticketType, stations } = useSelector(getJourneyPlanner);
  const { preloadedStations } = usePreloadedStations(Config.journeyPlannerStations);
  const { origin, destination, openAfter } = usePickers(firstStation);
  const isSeason = ticketType === TicketTypes.SEASON_FLEXI;
  // An undefined and an empty list both count as no preloaded stations. With a list, the searches
  // are limited to offering it up front and the via or avoid row is left out.
  const hasFewStations = Boolean(preloadedStations?.length);
  const offered = hasFewStations
    ? { hardcodedStations: preloadedStations, previewHardcodedStations: true }
    : {};
  const hasError = isStationMissing || isSameStation;

  // Both boxes save through here, so neither can forget to clear the message or to reset the
  // trigger.
  const choose = (action: ReturnType<typeof setStationFrom | typeof setStationTo>) => {
    onChoose();
    dispatch(action);
    dispatch(resetPurchaseTicketTrigger());
  };
  // The name alone decides whether the label speaks of a chosen station, just as it decides what
  // the box shows.
  const getLabelValues = (station?: StationRecord) => ({
    isStationSelected: Boolean(station?.name),
    station: station?.name,
  });

  return (
    <Block $hasFewStations={hasFewStations}>
      <Boxes>
        <PlanAndBuyStationBox
          {...offered}
          ref={origin}
          station={stations.from}
          placeholder={formatMessage('planScreen.widget.leavingFromButton')}
          searchButtonSRLabel={formatMessage(
            'planScreen.widget.sr.leavingFromButton',
            getLabelValues(stations.from),
          )}
          titleKey={firstStation ? 'planScreen.widget.journeyPlanner.origin' : undefined}
          type={isSeason ? StationTypes.SEASON_ORIGIN : StationTypes.ORIGIN}
          hasError={hasError}
          onSelectStation={(station) => {
            // Saves the choice first; openAfter then decides whether the other search should
            // follow. It gets the plain type even for season tickets, because that is what
            // firstStation is compared with.
            choose(setStationFrom(station));
            openAfter(StationTypes.ORIGIN);
          }}
        />
        <PlanAndBuyStationBox
          {...offered}
          ref={destination}
          station={stations.to}
          placeholder={formatMessage('planScreen.widget.goingToButton')}
          searchButtonSRLabel={formatMessage(
            'planScreen.widget.sr.goingToButton',
            getLabelValues(stations.to),
          )}
          titleKey={firstStation ? 'planScreen.widget.journeyPlanner.destination' : undefined}
          type={isSeason ? StationTypes.SEASON_DESTINATION : StationTypes.DESTINATION}
          hasError={hasError}
          hasBanner={hasError}
          onSelectStation={(station) => {
            choose(setStationTo(station));
            openAfter(StationTypes.DESTINATION);
          }}
        />
        <PlanAndBuySwapButton />
      </Boxes>
      {hasError && (
        <Banner role="alert" aria-live="polite">
          <BannerText>
            {formatMessage(
              isSameStation
                ? 'planScreen.stations.errorMessage'
                : 'planScreen.stations.emptyErrorMessage',
            )}
          </BannerText>
        </Banner>
      )}
      {!hasFewStations && <PlanAndBuyViaAvoid isHidden={isSeason} />}
    </Block>
  );
};

/**
 * Opens the search for the first station immediately, and the one for the other station after it.
 */
const usePickers = (firstStation?: string) => {
  const origin = useRef<SelectStationModalHandle>(null);
  const destination = useRef<SelectStationModalHandle>(null);
  // Kept in a ref, so the pending timer survives renders and changing it causes none.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Runs after the boxes have mounted, when the refs hold their handles. Any other value, or none,
  // opens nothing.
  useEffect(() => {
    if (firstStation === StationTypes.ORIGIN) {
      origin.current?.setVisible(true);
    } else if (firstStation === StationTypes.DESTINATION) {
      destination.current?.setVisible(true);
    }
    // Otherwise the search could open above another screen.
    return () => clearTimeout(timer.current);
  }, [firstStation]);

  // With the destination as first station, choosing it opens the origin search 2000 ms later.
  // Choosing the origin then does not match firstStation, so the chain ends there. A pending timer
  // is cancelled by any choice, so a customer who fills in the other box sooner is not
  // interrupted.
  const openAfter = (chosen: string) => {
    clearTimeout(timer.current);
    if (chosen === firstStation) {
      const next = chosen === StationTypes.ORIGIN ? destination : origin;
      timer.current = setTimeout(() => next.current?.setVisible(true), NEXT_PICKER_MS);
    }
  };
  return { origin, destination, openAfter };
};

/**
 * Without the via or avoid row, the larger bottom padding takes over some of its space.
 */
const Block = styled.View<{ $hasFewStations: boolean }>(({ theme, $hasFewStations }) => ({
  paddingHorizontal: theme.paddings.md,
  paddingBottom: $hasFewStations ? theme.spacing.xxl : theme.spacing.md,
  backgroundColor: theme.semantic.background.brand,
}));

const Boxes = styled.View(({ theme }) => ({ gap: theme.margins.xs3 }));

/**
 * Rounds only the bottom corners, by the same 6 as the box above it, which drops its own there;
 * together they look like one shape.
 */
const Banner = styled.View(({ theme }) => ({
  paddingVertical: theme.paddings.xs3,
  paddingHorizontal: theme.paddings.sm2,
  borderBottomLeftRadius: 6,
  borderBottomRightRadius: 6,
  backgroundColor: theme.semantic.background.banner.negative,
}));

const BannerText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.negativeBold,
  fontSize: theme.fontSizes.md,
}));

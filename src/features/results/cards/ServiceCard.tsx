/*
 * Shows one journey with its times, price, notices and links, and lets the passenger choose it
 * together with its cheapest fare. The outward selection gives the direction, which picks the
 * fare, and the calculator then turns that fare and any chosen outward fare into an overall price.
 * A few flags derived from this and from the departure decide what is shown and what can be
 * pressed. They feed the visible parts and the accessibility label alike, so the two stay in step.
 * Handlers either choose the service or track an event and navigate.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { MIXPANEL_PROPERTY, MIXPANEL_SERVICE_STATE } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import type { PlanParameters } from '@/features/planner/planParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Service } from '@/model/journeyPlan/Service';
import type { Station } from '@/model/Station';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { styled } from '@/theme/styled';
import { CheapestBadge } from '../fares/CheapestBadge';
import { useFareCalculator } from '../fares/calculateFare';
import { useCheapestFare } from '../fares/cheapestFares';
import { useOutwardSelection } from '../fares/useOutwardSelection';
import { CardDetails } from './CardDetails';
import { CardLinks } from './CardLinks';
import { CardNotices } from './CardNotices';
import { CardPrice } from './CardPrice';
import { CardTimes } from './CardTimes';
import { getCardLabel } from './cardLabel';
import { chooseService } from './chooseService';
import { useDeparture } from './useDeparture';
import { useEntrance } from './useEntrance';

export interface ServiceCardProps {
  service: Service;
  /** Counted from 1. */
  serviceNumber: number;
  /** Counted from 0, like `itemKey`. */
  index: number;
  /**
   * Only handed on to the journey's details.
   */
  itemKey: number;
  /**
   * The last card has no space below it.
   */
  isLast: boolean;
  /** True if the train leaves before the chosen outward train arrives. */
  isLaterOutward?: boolean;
  isReturn: boolean;
  isFastest: boolean;
  /** The price of the cheapest single back, in pence. */
  cheapestInwardPrice?: number;
  /** In pence. Cards with this price get a badge; 0 means no badge at all. */
  cheapestJourneyPrice?: number;
  /**
   * One station with flags for its role. It goes to the journey's details as `via`, as `avoid`, or
   * as null where the flag is not set.
   */
  viaAvoid?: (Partial<Station> & { readonly via?: boolean; readonly avoid?: boolean }) | null;
}

/** A journey with its cheapest fare; a press chooses both. */
export const ServiceCard = memo(
  ({
    service,
    serviceNumber,
    index,
    itemKey,
    isLast,
    isLaterOutward = false,
    isReturn,
    isFastest,
    cheapestInwardPrice,
    cheapestJourneyPrice,
    viaAvoid,
  }: ServiceCardProps) => {
    const formatMessage = useFormatMessage();
    const navigation = useNavigation<NavigationProp<PlanParameters>>();
    const { mixpanelTrackEvent } = useMixpanel();
    // The animated style for this place in the list, applied to the outermost view.
    const entrance = useEntrance(index);
    const departure = useDeparture(service);
    // Without a chosen outward service, outwardFare below is undefined, and the card offers a
    // first or only journey.
    const { pointToPointService, outboundService, direction } = useOutwardSelection();
    const outwardFare = outboundService?.fare;
    // May be undefined. The card then shows no price and its main button is disabled.
    const fare = useCheapestFare(service, direction);
    const { overallPrice, isCheapest } = useFareCalculator({
      fare,
      selectedOutwardFare: outwardFare,
      isReturn,
      direction,
      cheapestInwardPrice,
      cheapestOverallPrice: cheapestJourneyPrice,
    });

    // Cancelled and disabled are separate: a cancelled service cannot be chosen but does not turn
    // grey for that reason.
    const isCancelled = service.isCancelled();
    // Decides whether the fare name, the other fares and the badge appear. A train that is too
    // late for collecting tickets still counts as bookable here, although isDisabled blocks the
    // press.
    const isBookable = !isCancelled && !departure.isHistoric;
    const isDisabled = departure.isHistoric || departure.isTooLateToCollect || isLaterOutward;
    // True on the way back when the chosen outward fare is a return, which already includes this
    // journey.
    const isCovered = isReturn && outwardFare?.isReturn() === true;
    // Before an outward fare is chosen, any bookable card may show a discount. Afterwards only a
    // fare with a named discount does, and a covered journey never does, as its own single is not
    // being paid for.
    const isDiscountShown =
      !isCovered && ((isBookable && !outwardFare) || Boolean(fare?.discountName));
    // On a covered journey the label, the fare name and the fare's details are about the return
    // already chosen.
    const shownFare = isCovered ? outwardFare : fare;
    // Left out for a single journey, where the label falls back on the price of the fare itself.
    const shownOverallPrice = isReturn ? overallPrice : undefined;

    // Does nothing until both the fare and the search it belongs to are there. It passes on this
    // service's own fare even on a covered journey, together with the outward choice.
    const choose = () => {
      if (fare && pointToPointService) {
        chooseService(pointToPointService, {
          service,
          fare,
          isCheapest,
          overallPrice,
          serviceNumber,
          outboundService,
        });
      }
    };

    // Takes the calculated overallPrice and not shownOverallPrice, which would be undefined for a
    // single journey.
    const openFare = () => {
      if (shownFare) {
        mixpanelTrackEvent(MIXPANEL_PROPERTY.MORE_INFO_VIEWED, {
          fare: shownFare.ticketType?.name,
        });
        navigation.navigate(Routes.FARE_MORE_INFO, { fare: shownFare, overallPrice });
      }
    };

    const openJourney = () => {
      const { ON_TIME, DELAYED, CANCELLED, DEPARTED } = MIXPANEL_SERVICE_STATE;
      // Used only if the train has neither departed nor been cancelled; a departed train is
      // reported as such even if it was cancelled.
      const running = service.isDelayed() ? DELAYED : ON_TIME;
      mixpanelTrackEvent(MIXPANEL_PROPERTY.JOURNEY_INFO_VIEWED, {
        journey_state: departure.isHistoric ? DEPARTED : isCancelled ? CANCELLED : running,
      });
      const { journey } = service;
      navigation.navigate(Routes.PLAN_COMMON_JOURNEY_FUTURE_DETAILS, {
        realtimeJourney: {
          from: journey.origin?.station,
          to: journey.destination?.station,
          avoid: viaAvoid?.avoid ? viaAvoid : null,
          via: viaAvoid?.via ? viaAvoid : null,
          departureTime: journey.getDepartureDateTime()?.formatISOForAPI(),
        },
        service,
        itemKey,
        fare,
        callingPointsScreenName: Routes.PLAN_JOURNEY_FUTURE_CALLING_POINTS,
      });
    };

    // Carries the chosen outward fare and the cheapest prices along, so that the next screen can
    // work with the same figures. The link is offered only for a bookable service with a fare that
    // is not covered.
    const openFares = () => {
      mixpanelTrackEvent(MIXPANEL_PROPERTY.OTHER_FARES_VIEWED);
      navigation.navigate(Routes.PLAN_OTHER_FARES, {
        cheapestInwardPrice,
        cheapestJourneyPrice,
        cheapestFare: fare,
        fares: service.fares,
        service,
        selectedOutwardFare: outwardFare,
      });
    };

    return (
      <Place $isLast={isLast} style={entrance}>
        <Card $isDisabled={isDisabled}>
          <Top>
            {/* Lies behind the content, so that no button is inside another one. A screen reader presses its middle, where
              no other button may lie: it ends above the links. */}
            <Choice
              role="button"
              aria-label={getCardLabel(formatMessage, {
                service,
                serviceNumber,
                fare: shownFare,
                overallPrice: shownOverallPrice,
                isDiscountShown,
                departure,
              })}
              disabled={isDisabled || isCancelled || !fare}
              onPress={choose}
            />
            <Summary aria-hidden>
              <TimesAndPrice>
                <CardTimes service={service} />
                {fare && (
                  <CardPrice
                    {...{ fare, outwardFare, isCovered, isBookable, isDisabled, isDiscountShown }}
                    overallPrice={shownOverallPrice}
                  />
                )}
              </TimesAndPrice>
              <CardNotices departure={departure} isLaterOutward={isLaterOutward} />
            </Summary>
            <CardDetails
              service={service}
              isFastest={isFastest}
              fareName={isBookable ? shownFare?.ticketType?.name : undefined}
              onFarePress={openFare}
            />
          </Top>
          <Bottom>
            <CardLinks
              service={service}
              isDisabled={isDisabled}
              onJourneyPress={openJourney}
              onFaresPress={isBookable && fare && !isCovered ? openFares : undefined}
            />
          </Bottom>
          {isCheapest && isBookable && <CheapestBadge />}
        </Card>
      </Place>
    );
  },
);

/**
 * An Animated.View, as the entrance style could not animate a plain one.
 */
const Place = styled(Animated.View)<{ $isLast: boolean }>(({ theme, $isLast }) => ({
  paddingTop: theme.paddings.sm,
  paddingBottom: $isLast ? 0 : theme.paddings.xs,
}));

const Card = styled.View<{ $isDisabled: boolean }>(({ theme, $isDisabled }) => ({
  borderWidth: 1,
  borderColor: theme.semantic.border.secondary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: $isDisabled
    ? theme.semantic.background.disabled
    : theme.semantic.background.component,
}));

/**
 * Choice fills this view including its padding, but not the links in Bottom. With box-none the
 * view takes no touches itself, while its children still can.
 */
const Top = styled.View(({ theme }) => ({
  paddingTop: theme.paddings.sm2,
  paddingHorizontal: theme.paddings.sm2,
  pointerEvents: 'box-none',
}));

const Bottom = styled.View(({ theme }) => ({
  paddingHorizontal: theme.paddings.sm2,
  paddingBottom: theme.paddings.sm2,
}));

const Choice = styled.Pressable(StyleSheet.absoluteFill);

/**
 * Lets touches fall through to Choice, which lies behind it. Without this, pressing the times or
 * the price would do nothing.
 */
const Summary = styled.View({ pointerEvents: 'none' });

/**
 * Wrapping works together with the basis of the times: at a font scale of 2 they ask for 360,
 * which pushes the price onto its own line on a narrow card.
 */
const TimesAndPrice = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'flex-start',
  gap: theme.margins.sm,
}));

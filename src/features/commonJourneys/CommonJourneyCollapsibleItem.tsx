/*
 * Draws one live service as a pressable row and reports the press to analytics and to the parent.
 * Each render turns the service into a single view object, which feeds the spoken label, the times
 * and the status line, so that they agree. The outlook for the first leg is fetched separately and
 * adds the seating level and the number of coaches once it arrives. Until then, or if it fails,
 * the row works without them.
 */
import { ServiceType } from '@/components/journeys/ServiceType';
import { useRedrawAfterAMinute } from '@/components/status/useRedrawAfterAMinute';
import { BoldText } from '@/components/text/presets';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getTsa } from '@/model/live/facilities';
import { isNumeric } from '@/model/live/journeyTexts';
import type { LiveService, TimeText } from '@/model/live/records';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import type { CommonJourney } from './CommonJourney';
import { describeService } from './describeService';
import { ServiceStatus } from './ServiceStatus';
import { ServiceTimes } from './ServiceTimes';
import { type ServiceOutlook, useServiceOutlook } from './useServiceOutlook';

/** A service with what its first train is usually like. */
export type SelectedService = LiveService & { readonly departure?: ServiceOutlook };

interface CommonJourneyCollapsibleItemProps {
  service: LiveService;
  /**
   * Used for analytics alone. What the row shows comes from `service`.
   */
  realtimeJourney: Pick<CommonJourney, 'from' | 'to'>;
  /** When the back end made the list of services. */
  generatedTime?: TimeText;
  /** The position in the list, from 0. */
  itemKey: number;
  /**
   * Spoken together with the position, so it has to count the same list that `itemKey` indexes.
   */
  totalItems: number;
  /**
   * Receives a copy of the service with the outlook added, not the object that was passed in.
   */
  onServiceSelect: (service: SelectedService) => void;
  showBottomBorder?: boolean;
}

/** One live service of a pinned journey. */
export const CommonJourneyCollapsibleItem = ({
  service,
  realtimeJourney: { from, to },
  generatedTime,
  itemKey,
  totalItems,
  onServiceSelect,
  showBottomBorder = true,
}: CommonJourneyCollapsibleItemProps) => {
  const formatMessage = useFormatMessage();
  const { mixpanelTrackEvent } = useMixpanel();
  // The countdown is worked out while rendering, so without a redraw it would stand still as time
  // passes.
  useRedrawAfterAMinute();
  const { legs } = service.journeySequence;
  // The outlook describes the first leg, also for a service with changes. With no legs `first` is
  // undefined, hence the optional chaining below.
  const [first] = legs;
  // A hook has to run on every render, so it is called even when the leg or its times are missing,
  // and missing times go in as empty strings. Rows whose first legs have the same stations and
  // times share one request, although their ids differ.
  const { data: outlook } = useServiceOutlook(
    first?.board?.crs,
    first?.alight?.crs,
    first?.scheduledTime?.departure ?? '',
    first?.scheduledTime?.arrival ?? '',
    first?.id,
  );
  // Recomputed on each render on purpose: a memo keyed on the service and `generatedTime` would
  // freeze the countdown.
  const view = describeService(service, generatedTime);
  // A length that is missing or 0 gives an empty string, which `ServiceStatus` takes as a sign to
  // leave the coaches out.
  const coaches = outlook?.length
    ? formatMessage('commonJourneyCollapsibleItem.coaches', { numberOfCoaches: outlook.length })
    : '';
  // Without a key for the load, the label below passes the empty value on instead of looking up a
  // message.
  const { tsaInfoKey } = getTsa(outlook?.avgLoading);

  const select = () => {
    // The position is sent counted from 1, so the first row, with `itemKey` 0, is reported as 1.
    // Origin and destination are those of the pinned journey, which need not be the ends of the
    // first leg.
    mixpanelTrackEvent(MIXPANEL_PROPERTY.JOURNEY_DETAILS_PAGE_VIEWED, {
      origin: from.name,
      destination: to.name,
      journey_state: service.realtimeClassification,
      list_position: itemKey + 1,
    });
    // `departure` is undefined if the press comes before the outlook has loaded or after it
    // failed, so the receiver must cope without it.
    onServiceSelect({ ...service, departure: outlook });
  };

  // The label gathers the whole row into one spoken text, so a fact added to the visible part
  // needs adding there too. With `itemKey` 1 and 2 items, the English label begins "Service 2of2".
  // A platform that is not a number is still passed, with `isPlatform` false, so that the message
  // can word it differently. A cancelled service shows no leg icons.
  return (
    <Row
      role="link"
      aria-label={formatMessage('commonJourneyCollapsibleItem.sr', {
        unknownDelay: view.hasUnknownDelay,
        serviceNumber: `${itemKey + 1}${formatMessage('commonJourneyCollapsibleItem.sr.of')}${totalItems}`,
        isNextDay: view.isNextDay,
        tsa: tsaInfoKey && formatMessage(`zareDeveze.${tsaInfoKey}.label`),
        isDepartureDelayed: view.isDepartureDelayed,
        isArrivalDelayed: view.isArrivalDelayed,
        scheduledDepartureTime: view.scheduledDepartureTime,
        scheduledArrivalTime: view.scheduledArrivalTime,
        realDepartTime: view.realDepartTime,
        realArriveTime: view.realArriveTime,
        journeyCancelled: view.isCancelled,
        isPlatform: isNumeric(view.platform),
        platform: view.platform,
        isDeparted: view.isDeparted,
        estimatedTimeToDepart: view.estimatedTimeToDepart,
        serviceClassification: view.status,
        changesCopy: view.changesCopy,
        numberOfCoaches: coaches,
        operators: view.operators,
      })}
      onPress={select}
      $hasBorder={showBottomBorder}
    >
      {view.isNextDay && (
        <NextDay>
          <BoldText>{formatMessage('commonJourneyCollapsibleItem.tomorrowText')}</BoldText>
        </NextDay>
      )}
      <Service>
        <Lines>
          <ServiceTimes view={view} trainLoad={outlook?.avgLoading} />
          <ServiceStatus view={view} coaches={coaches} />
          {!view.isCancelled && (
            <Legs>
              {legs.map(({ id, mode, operator }) => (
                <ServiceType
                  key={id}
                  small
                  legMode={mode}
                  operatorCode={operator?.code}
                  numberOfLegs={view.changesNumber}
                />
              ))}
            </Legs>
          )}
        </Lines>
        <Caret width={15} height={15} />
      </Service>
    </Row>
  );
};

/**
 * The colour is set in both cases, and a width of 0 hides the line.
 */
const Row = styled.Pressable<{ $hasBorder: boolean }>(({ theme, $hasBorder }) => ({
  borderBottomWidth: $hasBorder ? 1 : 0,
  borderColor: theme.semantic.line.primary,
}));

const NextDay = styled.View(({ theme }) => ({
  paddingVertical: theme.paddings.xs,
  paddingHorizontal: theme.paddings.sm,
  backgroundColor: theme.semantic.background.banner.info,
}));

const Service = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: theme.margins.sm,
  padding: theme.paddings.sm,
}));

/**
 * Takes all the width that the caret leaves, which keeps the caret at the right edge.
 */
const Lines = styled.View(({ theme }) => ({ flex: 1, rowGap: theme.margins.xs }));

/**
 * Wraps, because a service with several legs may have more icons than fit on one line.
 */
const Legs = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  gap: theme.margins.xs,
}));

/*
 * Shows one journey as a row that switches its pin. Whether it is pinned is read from the store,
 * not kept here, so the icon, the label and the next press follow the stored list, even when
 * something else changes it or a pin is refused. A press reports to analytics first and then
 * dispatches the change.
 */
import { BaseText } from '@/components/text/BaseText';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getRealTimeJourneyUniqueKey } from '@/model/live/journeyTexts';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useDispatch, useSelector } from '@/store/hooks';
import { Pin, PinFilled } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { CommonJourney } from '../CommonJourney';
import { addCommonJourney, removeCommonJourney } from '../commonJourneysWidgetSlice';
import { describeForAnalytics } from '../describeForAnalytics';
import { JourneyStations } from '../JourneyStations';
import { getPinnedCommonJourneys } from '../selectors';

/**
 * Pairs each operator flag with its tag text, and drives both the visible tags and the flags in
 * the label. The literal types are kept so that journey[flag] and formatMessage(text) type-check;
 * a misspelt flag or message id fails to compile.
 */
const operatorTags = [
  ['kelvoraOnly', 'commonJourneyItem.kv'],
  ['fennavarOnly', 'commonJourneyItem.fn'],
  ['orvaneOnly', 'commonJourneyItem.ov'],
  ['velmoorOnly', 'commonJourneyItem.vm'],
  ['pemberloOnly', 'commonJourneyItem.pb'],
] as const satisfies readonly (readonly [keyof CommonJourney, MessageId])[];

/** A press unpins the journey, or pins it again. */
export const PinnedJourneyItem = ({ journey }: { journey: CommonJourney }) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { mixpanelTrackEvent } = useMixpanel();
  const { icon } = useTheme().semantic;
  // Journeys are compared by this key because the object from the route parameters need not be the
  // one in the store.
  const uniqueKey = getRealTimeJourneyUniqueKey(journey);
  const isPinned = useSelector((state) =>
    getPinnedCommonJourneys(state).some(
      (pinned) => getRealTimeJourneyUniqueKey(pinned) === uniqueKey,
    ),
  );
  const { from, to, via, directOnly } = journey;
  // Keeps the pairs whose flag is set, in the order of operatorTags. With only kelvoraOnly set,
  // one tag remains.
  const tags = operatorTags.filter(([flag]) => journey[flag]);

  // isPinned is the state at the last render, so the event and the action agree on the direction
  // of the switch. The event tells of the press, not of its outcome: it is also sent when the
  // store then leaves the journey unpinned.
  const toggle = () => {
    const { COMMON_JOURNEY_REMOVED, COMMON_JOURNEY_ADDED } = MIXPANEL_PROPERTY;
    mixpanelTrackEvent(
      isPinned ? COMMON_JOURNEY_REMOVED : COMMON_JOURNEY_ADDED,
      describeForAnalytics(journey),
    );
    dispatch(isPinned ? removeCommonJourney(journey) : addCommonJourney(journey, true));
  };

  return (
    <Row
      role="button"
      aria-label={formatMessage('editCommonJourneysScreen.journey.sr', {
        from: from.name,
        to: to.name,
        isVia: Boolean(via?.name),
        via: via?.name,
        directOnly: Boolean(directOnly),
        ...Object.fromEntries(operatorTags.map(([flag]) => [flag, Boolean(journey[flag])])),
        isPinned,
      })}
      onPress={toggle}
    >
      <Journey>
        <JourneyStations {...journey} />
        <Tags>
          {directOnly && <Tag>{formatMessage('commonJourneyItem.direct')}</Tag>}
          {tags.map(([flag, text]) => (
            <Tag key={flag}>{formatMessage(text)}</Tag>
          ))}
        </Tags>
      </Journey>
      {isPinned ? (
        <PinFilled width={24} height={24} color={icon.primary} />
      ) : (
        <Pin width={24} height={24} color={icon.secondary} />
      )}
    </Row>
  );
};

/**
 * The whole row is the button. Its label spells out the stations, the restrictions and the pinned
 * state, since the icon alone tells a screen reader nothing.
 */
const Row = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: theme.margins.sm,
  padding: theme.paddings.sm2,
  borderWidth: 1,
  borderColor: theme.semantic.border.secondary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

/**
 * Takes the width that the icon leaves, so the pin stays at the right edge and long station names
 * wrap.
 */
const Journey = styled.View({ flex: 1 });

/**
 * Wraps, because a journey can have the direct tag and operator tags together.
 */
const Tags = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  gap: theme.margins.xs,
}));

const Tag = styled(BaseText)(({ theme }) => ({
  marginTop: theme.margins.xs,
  paddingVertical: theme.paddings.xxs,
  paddingHorizontal: theme.paddings.xs1,
  borderRadius: theme.semantic.radius.xs,
  backgroundColor: theme.semantic.background.badge.info,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.sm4,
}));

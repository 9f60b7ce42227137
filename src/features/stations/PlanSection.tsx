/*
 * Leads from a station to the journey planner and to the live departures. Two buttons open the
 * planner with the station filled in at one end, and a link below opens the departure board. The
 * planner gets only the station's NLC, while the board gets the whole station object. Both go
 * through `navigate` with a tab and a screen inside it.
 */
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BaseText } from '@/components/text/BaseText';
import { AnalyticsPurchaseTrigger } from '@/config/analyticsNames';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { setPurchaseTicketTrigger } from '@/services/telemetry/analyticsSlice';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useDispatch } from '@/store/hooks';
import { LiveFilled } from '@/theme/icons/tabs';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { CaretRow } from './CaretRow';
import type { StationInformation } from './information/StationInformation';

interface PlanSectionProps {
  station: StationInformation;
}

/** Journeys from and to the station, and its departures. */
export const PlanSection = ({ station }: PlanSectionProps) => (
  <Section>
    <Heading aria-hidden>{useFormatMessage()('stationDetailsScreen.planSection.title')}</Heading>
    <Buttons>
      <PlanButton station={station} end="from" />
      <PlanButton station={station} end="to" />
    </Buttons>
    <DepartureBoardLink station={station} />
  </Section>
);

/**
 * One component for both directions: `end` picks the visible word through its message key, the
 * spoken label through `isFrom`, and the parameter for the planner.
 */
const PlanButton = ({ station: { name, nlc }, end }: PlanSectionProps & { end: 'from' | 'to' }) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { mixpanelTrackEvent } = useMixpanel();
  const isFrom = end === 'from';
  const plan = () => {
    mixpanelTrackEvent(MIXPANEL_PROPERTY.MY_STATIONS_BUY_NOW, { station: name });
    // Set before navigating, so the planner already finds this trigger in the store when it opens.
    dispatch(setPurchaseTicketTrigger(AnalyticsPurchaseTrigger.PINNED_STATIONS));
    // The computed key fills just one end: for "from" and NLC "8263" the parameters are `{ origin:
    // '8263' }`, and for "to" they are `{ destination: '8263' }`. The other end is not sent at
    // all.
    navigate(Routes.PLAN, {
      screen: Routes.PLAN_JOURNEY_PLANNER,
      params: { [isFrom ? 'origin' : 'destination']: nlc },
    });
  };
  return (
    <Half>
      <PrimaryButton
        aria-label={formatMessage('stationDetailsScreen.planSection.sr', {
          isFrom,
          stationName: name,
        })}
        onPress={plan}
      >
        <Lines>
          <Word>{formatMessage(`stationDetailsScreen.planSection.${end}`)}</Word>
          <Name>{name.trim()}</Name>
        </Lines>
      </PrimaryButton>
    </Half>
  );
};

/**
 * `CaretRow` only draws the row, so the press, the role and the spoken label belong to the link
 * around it.
 */
const DepartureBoardLink = ({ station }: PlanSectionProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const stationName = station.name;
  return (
    <Link
      role="link"
      aria-label={formatMessage('stationDetailsScreen.sr.departureBoardLink', { stationName })}
      onPress={() =>
        navigate(Routes.LIVE, { screen: Routes.LIVE_MAIN, params: { stationFrom: station } })
      }
    >
      <CaretRow
        icon={<LiveFilled width={24} height={24} color={icon.primary} />}
        label={formatMessage('stationDetailsScreen.departureBoardLink', { stationName })}
      />
    </Link>
  );
};

const Section = styled.View(({ theme }) => ({ gap: theme.margins.sm }));

const Heading = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 700,
}));

const Buttons = styled.View(({ theme }) => ({ flexDirection: 'row', gap: theme.margins.sm }));

/**
 * Gives both buttons the same width, however long the station's name is.
 */
const Half = styled.View({ flex: 1 });

/**
 * May shrink, so a long name wraps inside the button and does not run over its edge.
 */
const Lines = styled.View({ flexShrink: 1, alignItems: 'center' });

const Word = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.white,
  fontSize: theme.fontSizes.sm4,
}));

const Name = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.white,
  fontSize: theme.fontSizes.md,
  fontWeight: 700,
  textAlign: 'center',
}));

const Link = styled.Pressable(({ theme }) => ({ marginTop: theme.margins.xs }));

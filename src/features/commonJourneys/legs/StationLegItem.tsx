import { StepFree } from '@/components/stations/StepFree';
import { BaseText } from '@/components/text/BaseText';
import { BoldText } from '@/components/text/presets';
import { Classification, DelaySeverity, type RealTimeClassification } from '@/config/journeys';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getLegStationDelay } from '@/model/live/delaySeverity';
import { isUnknownDelay } from '@/model/live/legStatus';
import type { TimeText } from '@/model/live/records';
import { getTextColorBySeverity } from '@/theme/getTextColorBySeverity';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { LiveTime, MissedTime, TimeColumn, TimedRow } from './TimeColumn';

interface StationLegItemProps {
  stationName?: string;
  stationCrs?: string;
  platform?: string;
  /** "HH:mm", shown struck through. Undefined for a train on time. */
  scheduledTime?: string;
  actualTime?: string;
  scheduledTimeRaw?: TimeText;
  actualTimeRaw?: TimeText;
  isCancelled?: boolean;
  classification?: string;
  realtimeClassification?: RealTimeClassification;
  stepFreeAccessCoverage?: string;
  stepFreeAccessNote?: string;
  isOrigin?: boolean;
}

/** Values that mean there is no platform. */
const withoutPlatform: readonly (string | undefined)[] = [undefined, '', '-', 'BUS'];

/** The start or end of a leg: time, station and platform. */
export const StationLegItem = ({
  stationName = '',
  stationCrs = '',
  platform,
  scheduledTime,
  actualTime,
  scheduledTimeRaw,
  actualTimeRaw,
  isCancelled = false,
  classification = '',
  realtimeClassification,
  stepFreeAccessCoverage,
  stepFreeAccessNote,
  isOrigin = false,
}: StationLegItemProps) => {
  const formatMessage = useFormatMessage();
  const theme = useTheme();
  const { delay, stationDelaySeverity } = getLegStationDelay(actualTimeRaw, scheduledTimeRaw);
  const isIndeterminate = isUnknownDelay(realtimeClassification);
  const shownTime = (isIndeterminate && scheduledTime) || actualTime;

  const describeStatus = () => {
    if (isIndeterminate) return Classification.DELAYED;
    if (isCancelled) return formatMessage('liveTab.results.cancelled');
    return scheduledTime ? delay : classification;
  };
  const status = describeStatus();
  const severity = isIndeterminate ? DelaySeverity.MAJOR : stationDelaySeverity;
  const colour = getTextColorBySeverity(theme, severity, isCancelled);

  return (
    <Row>
      <TimeColumn>
        {shownTime && (
          <LiveTime
            $colour={colour}
            $isStruck={isCancelled}
            aria-label={formatMessage('commonJourneyDetails.transportLeg.sr.realTime', {
              realTime: shownTime,
            })}
          >
            {shownTime}
          </LiveTime>
        )}
        {scheduledTime && !isIndeterminate && (
          <MissedTime
            aria-label={formatMessage('commonJourneyDetails.transportLeg.sr.scheduledTime', {
              hasScheduledTime: true,
              scheduledTime,
              classification,
            })}
          >
            {scheduledTime}
          </MissedTime>
        )}
        {status !== '' && <Status $colour={colour}>{status}</Status>}
      </TimeColumn>
      <Station>
        <BoldText
          aria-label={formatMessage('commonJourneyDetails.transportLeg.sr.station', {
            station: `${stationName} ${stationCrs}`,
            isOrigin,
          })}
        >
          {stationCrs ? `${stationName} (${stationCrs})` : stationName}
        </BoldText>
        {!withoutPlatform.includes(platform) && (
          <Platform>
            <PlatformText
              aria-label={formatMessage('commonJourneyDetails.transportLeg.sr.platform', {
                platform,
              })}
            >
              {formatMessage('commonJourneyDetails.transportLeg.platform', { platform })}
            </PlatformText>
          </Platform>
        )}
        <StepFree
          collapsible
          accessCoverage={stepFreeAccessCoverage}
          accessNote={stepFreeAccessNote}
        />
      </Station>
    </Row>
  );
};

const Row = styled(TimedRow)(({ theme }) => ({ paddingBottom: theme.paddings.sm }));

const Status = styled(BaseText)<{ $colour: string }>(({ theme, $colour }) => ({
  color: $colour,
  fontSize: theme.fontSizes.sm3,
}));

const Station = styled.View({ flexGrow: 1, flexShrink: 1 });

const Platform = styled.View(({ theme }) => ({
  alignSelf: 'flex-start',
  marginVertical: theme.margins.xxs1,
  paddingVertical: theme.paddings.xxs,
  paddingHorizontal: theme.paddings.xs1,
  borderRadius: theme.semantic.radius.xs,
  backgroundColor: theme.semantic.background.picker.primary,
}));

const PlatformText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.sm4,
  fontWeight: 700,
}));

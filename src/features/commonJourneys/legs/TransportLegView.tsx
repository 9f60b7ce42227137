import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { ServiceType } from '@/components/journeys/ServiceType';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { RailEnd, RailMiddle, RailStart } from './LegRail';
import { StationLegItem } from './StationLegItem';
import { TimeColumn, TimedRow } from './TimeColumn';

type Stop = Omit<ComponentProps<typeof StationLegItem>, 'isOrigin'>;

interface TransportLegViewProps {
  departure: Stop;
  arrival: Stop;
  mode?: string;
  operatorCode?: string;
  duration: string;
  isStartOfJourney: boolean;
  isEndOfJourney: boolean;
  /** What stands between the two stations. */
  children: ReactNode;
}

/** The ride between two stations, beside a line that joins them. */
export const TransportLegView = ({
  departure,
  arrival,
  mode,
  operatorCode,
  duration,
  isStartOfJourney,
  isEndOfJourney,
  children,
}: TransportLegViewProps) => {
  const formatMessage = useFormatMessage();
  return (
    <View>
      <Row>
        <RailStart isStartOfJourney={isStartOfJourney} />
        <StationLegItem {...departure} isOrigin />
      </Row>
      <Row>
        <RailMiddle>
          <ServiceType legMode={mode} operatorCode={operatorCode} />
        </RailMiddle>
        <Between>
          <TimeColumn>
            {duration !== '' && (
              <Duration
                aria-label={formatMessage('commonJourneyDetails.transportLeg.sr.duration', {
                  duration,
                })}
              >
                {duration}
              </Duration>
            )}
          </TimeColumn>
          {children}
        </Between>
      </Row>
      <Row>
        <RailEnd isEndOfJourney={isEndOfJourney} />
        <StationLegItem {...arrival} />
      </Row>
    </View>
  );
};

const Row = styled.View(({ theme }) => ({ flexDirection: 'row', columnGap: theme.margins.sm }));

const Between = styled(TimedRow)(({ theme }) => ({ paddingBottom: theme.paddings.md }));

const Duration = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.sm4,
  fontWeight: 700,
}));

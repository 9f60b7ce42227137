import { View } from 'react-native';
import { LiveTabs } from '@/config/liveBoards';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { LiveCallingPoint } from '@/model/live/records';
import { showSystemAlert } from '@/platform/systemAlert';
import { Chevron } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { findStation } from '../detection/findStation';
import type { DetectedTrain } from '../detection/postDetectTrains';
import { BoldContrast, GeneralText } from '../trainTexts';
import { StopTime } from './StopTime';

interface PickJourneyCardProps {
  train: DetectedTrain;
  /** For analytics; called at every press. */
  onPress: () => void;
  onSelect: (rid: string, lastStop: LiveCallingPoint) => void;
}

/** A train that the customer may be on. */
export const PickJourneyCard = ({ train, onPress, onSelect }: PickJourneyCardProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const { operator, locations = [], rid } = train;
  const { prev, next } = findStation(locations);

  const select = () => {
    onPress();
    if (prev) {
      onSelect(rid, prev);
    } else {
      showSystemAlert(formatMessage('api.error.title'), formatMessage('api.error.unknown'));
    }
  };

  return (
    <Card role="button" onPress={select}>
      <Row>
        <Name>
          {operator && <BoldContrast>{operator}</BoldContrast>}
          {formatMessage('trackMyJourney.selectJourney.trainTo')}
          <BoldContrast>{locations.at(-1)?.locationName}</BoldContrast>
        </Name>
        <Chevron width={24} height={24} color={icon.secondary} />
      </Row>
      <Row>
        <Route aria-hidden>
          <Dot $isFilled />
          <Way />
          {next && <Dot $isFilled={false} />}
        </Route>
        <Stops>
          {prev && <LastStop stop={prev} />}
          {next && <NextStop stop={next} />}
        </Stops>
      </Row>
    </Card>
  );
};

interface StopProps {
  stop: LiveCallingPoint;
}

export const LastStop = ({ stop }: StopProps) => (
  <CustomRow>
    <StopTime stop={stop} tab={LiveTabs.DEPARTURES} />
    <StopName stop={stop} label="trackMyJourney.selectJourney.lastStop" />
  </CustomRow>
);

export const NextStop = ({ stop }: StopProps) => (
  <CustomRow>
    <StopTime stop={stop} tab={LiveTabs.ARRIVALS} />
    <StopName stop={stop} label="trackMyJourney.selectJourney.nextStop" />
  </CustomRow>
);

const StopName = ({ stop, label }: StopProps & { label: MessageId }) => (
  <StationTextAligner>
    {useFormatMessage()(label)}
    <BoldContrast isDisabled>{stop.locationName}</BoldContrast>
  </StationTextAligner>
);

const Card = styled.Pressable(({ theme }) => ({
  rowGap: theme.margins.md,
  padding: theme.paddings.md,
  borderWidth: 2,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const Row = styled.View(({ theme }) => ({ flexDirection: 'row', columnGap: theme.margins.sm }));

const Name = styled(GeneralText)({ flex: 1 });

const Route = styled.View(({ theme }) => ({
  width: 12,
  alignItems: 'center',
  paddingVertical: theme.paddings.xs,
}));

const Dot = styled.View<{ $isFilled: boolean }>(({ theme, $isFilled }) => ({
  width: 12,
  height: 12,
  borderWidth: 2,
  borderRadius: 6,
  borderColor: theme.semantic.icon.primary,
  backgroundColor: $isFilled ? theme.semantic.icon.primary : undefined,
}));

const Way = styled(View)(({ theme }) => ({
  flex: 1,
  borderLeftWidth: 2,
  borderStyle: 'dotted',
  borderColor: theme.semantic.icon.primary,
}));

const Stops = styled.View(({ theme }) => ({ flex: 1, rowGap: theme.margins.md }));

const CustomRow = styled.View({ flexDirection: 'row', alignItems: 'center', columnGap: 5 });

const StationTextAligner = styled(GeneralText)({ flex: 1, flexWrap: 'wrap' });

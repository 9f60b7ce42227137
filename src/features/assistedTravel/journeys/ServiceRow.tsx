import { Fragment } from 'react';
import { pressOnSpace } from '@/components/forms/pressOnSpace';
import { RadioInputItem } from '@/components/forms/RadioInputItem';
import { BodyText, BoldText, SecondaryText } from '@/components/text/presets';
import type { FoundJourney } from '@/features/journeyAlerts/trains/getPassengerAssistServices';
import { getClock, getDeparture } from '@/features/journeyAlerts/trains/journeyTimes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { LegStop } from '@/model/journeyPlan/Leg';
import { styled } from '@/theme/styled';

interface ServiceRowProps {
  service: FoundJourney;
  isSelected: boolean;
  onPress: () => void;
}

/** Such as "09:05 Brighton". */
const describeStop = ({ time, station }: LegStop) =>
  [time?.scheduledTime && getClock(time.scheduledTime), station?.name].filter(Boolean).join(' ');

/** A train, or several, that can be chosen. */
export const ServiceRow = ({ service, isSelected, onPress }: ServiceRowProps) => {
  const formatMessage = useFormatMessage();
  const { changes, destination, legs } = service;
  const change = formatMessage('journeyForm.change');
  const trains = legs.flatMap(({ origin: [boarding], destination: [leaving] }) =>
    boarding && leaving ? { boarding, leaving } : [],
  );
  const target = ` ${formatMessage('journeyForm.to')} ${destination.station?.name} `;
  const countChanges = () =>
    changes > 1 ? `${changes} ${formatMessage('journeyForm.changes')}` : `${changes} ${change}`;

  return (
    <Row
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={({ pressed }) => ({ opacity: pressed ? 0.8 : 1 })}
      {...pressOnSpace(onPress)}
    >
      <RadioInputItem
        selected={isSelected}
        marginBottom={false}
        label={
          <Line>
            <Destination>
              <BoldText>{getClock(getDeparture(service))}</BoldText>
              {target}
            </Destination>
            <SecondaryText>
              {changes > 0 ? countChanges() : formatMessage('journeyForm.direct')}
            </SecondaryText>
          </Line>
        }
      />
      {changes > 0 &&
        trains.map(({ boarding, leaving }, index) => (
          <Fragment key={`${boarding.time?.scheduledTime} ${boarding.station?.name}`}>
            {index > 0 && <SecondaryText>{change}</SecondaryText>}
            <Train>
              <Mark />
              <Stops>
                <SecondaryText>{describeStop(boarding)}</SecondaryText>
                <SecondaryText>{describeStop(leaving)}</SecondaryText>
              </Stops>
            </Train>
          </Fragment>
        ))}
    </Row>
  );
};

const Row = styled.Pressable(({ theme }) => ({
  gap: theme.margins.sm,
  padding: theme.paddings.md,
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const Line = styled.View(({ theme }) => ({
  flex: 1,
  flexDirection: 'row',
  flexWrap: 'wrap',
  columnGap: theme.margins.sm,
}));

const Destination = styled(BodyText)({ flexGrow: 1, flexShrink: 1 });

const Train = styled.View(({ theme }) => ({ flexDirection: 'row', gap: theme.margins.sm }));

const Mark = styled.View(({ theme }) => ({
  width: 10,
  marginVertical: 4,
  borderWidth: 2,
  borderRadius: 5,
  borderColor: theme.semantic.border.secondary,
}));

const Stops = styled.View({ flex: 1 });

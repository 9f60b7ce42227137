import { pressOnSpace } from '@/components/forms/pressOnSpace';
import { RadioInputItem } from '@/components/forms/RadioInputItem';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { BodyText, BoldText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { type FaultJourney, type FaultJourneyQuery, useFaultJourneys } from './useFaultJourneys';

interface FaultServicesProps {
  /** Undefined until the journey is complete. */
  query?: FaultJourneyQuery;
  selected?: FaultJourney;
  onSelect: (journey: FaultJourney) => void;
}

/** Tells the trains of one list apart. */
const getKey = ({ origin, destination, departureDate, departureTime }: FaultJourney) =>
  [departureDate, departureTime, origin, destination].join(' ');

/** The trains that fit the journey, to choose from. */
export const FaultServices = ({ query, selected, onSelect }: FaultServicesProps) => {
  const formatMessage = useFormatMessage();
  const { journeys = [], isLoading } = useFaultJourneys(query);
  if (!query) {
    return null;
  }
  if (isLoading) {
    return <ScreenLoading fixedHeight />;
  }
  if (journeys.length === 0) {
    return <BodyText role="alert">{formatMessage('journeyForm.noServices')}</BodyText>;
  }
  const heading = formatMessage('journeyForm.selectService');
  return (
    <List role="radiogroup" aria-label={heading}>
      <BoldText role="heading">{heading}</BoldText>
      {journeys.map((journey) => {
        const isSelected = selected !== undefined && getKey(selected) === getKey(journey);
        const select = () => onSelect(journey);
        const target = ` ${formatMessage('journeyForm.to')} ${journey.destination}`;
        return (
          <Row
            key={getKey(journey)}
            role="radio"
            aria-checked={isSelected}
            onPress={select}
            style={({ pressed }) => ({ opacity: pressed ? 0.8 : 1 })}
            {...pressOnSpace(select)}
          >
            <RadioInputItem
              selected={isSelected}
              marginBottom={false}
              label={
                <Words>
                  <BoldText>{journey.departureTime}</BoldText>
                  {target}
                </Words>
              }
            />
          </Row>
        );
      })}
    </List>
  );
};

const List = styled.View(({ theme }) => ({ gap: theme.margins.sm }));

const Row = styled.Pressable(({ theme }) => ({
  padding: theme.paddings.md,
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const Words = styled(BodyText)({ flex: 1 });

import { Journey } from '@/model/journeyPlan/Journey';
import { styled } from '@/theme/styled';
import { JourneyItem } from './JourneyItem';
import type { AssistanceOrderService, JourneyRecord } from './selectedJourneys';

interface JourneyItemPassengerAssistProps {
  service: AssistanceOrderService;
  /** The ids of the ticked journeys. */
  currentSelection: readonly string[];
  onPress: (journeyId: string) => void;
}

/** The way there and the way back of one trip. */
export const JourneyItemPassengerAssist = ({
  service: { outboundService, returnService },
  currentSelection,
  onPress,
}: JourneyItemPassengerAssistProps) => {
  const showJourney = (record: JourneyRecord | null | undefined, isReturn: boolean) =>
    record?.id !== undefined && (
      <JourneyItem
        journey={new Journey(record)}
        isReturn={isReturn}
        isSelected={currentSelection.includes(record.id)}
        onPress={() => record.id !== undefined && onPress(record.id)}
      />
    );
  const outbound = showJourney(outboundService?.journey, false);
  const inbound = showJourney(returnService?.journey, true);
  return (
    <Block>
      {outbound}
      {outbound && inbound && <Line />}
      {inbound}
    </Block>
  );
};

const Block = styled.View(({ theme: { semantic, margins, paddings } }) => ({
  gap: margins.sm2,
  padding: paddings.sm2,
  borderWidth: 1,
  borderColor: semantic.border.primary,
  borderRadius: semantic.radius.s,
}));

const Line = styled.View(({ theme }) => ({
  height: 1,
  backgroundColor: theme.semantic.line.primary,
}));

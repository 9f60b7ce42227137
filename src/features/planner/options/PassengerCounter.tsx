/*
 * Renders a labelled row with a counter and speaks each change for screen readers. The count is
 * controlled: a new total goes to onCount and shows only when the parent passes it back. The kind
 * becomes part of the message keys for the button labels and the announcement, so another kind
 * would need its own set of messages.
 */
import { FormCounter } from '@/components/forms/FormCounter';
import { BaseText } from '@/components/text/BaseText';
import { BoldText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { announce } from '@/platform/announce';
import { styled } from '@/theme/styled';

type PassengerCounterProps = {
  kind: 'Adult' | 'Child';
  title: string;
  age: string;
  note?: string;
  count: number;
  maxValue: number;
  disableIncrement: boolean;
  onCount: (count: number) => void;
};

/** Counts the passengers of one age group. */
export const PassengerCounter = ({
  kind,
  title,
  age,
  note,
  count,
  maxValue,
  disableIncrement,
  onCount,
}: PassengerCounterProps) => {
  const formatMessage = useFormatMessage();
  return (
    <Row>
      <Texts>
        <BoldText>
          {title}
          <Age>{age}</Age>
        </BoldText>
        {note ? <Note>{note}</Note> : null}
      </Texts>
      <FormCounter
        value={count}
        maxValue={maxValue}
        disableIncrement={disableIncrement}
        decrementAccessibilityLabelKey={`planScreen.passenger${kind}Counter.sr.decreaseButton`}
        incrementAccessibilityLabelKey={`planScreen.passenger${kind}Counter.sr.increaseButton`}
        onCount={(total) => {
          // Here count is still the value of this render, even after onCount has run. Comparing it
          // with total therefore tells an addition from a removal: going from 1 to 0 gives added
          // false and total 0.
          onCount(total);
          announce(
            formatMessage(`planScreen.passenger${kind}Counter.sr.callback`, {
              added: total > count,
              total,
            }),
          );
        }}
      />
    </Row>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.margins.sm,
}));

/**
 * Lets long texts wrap instead of pushing the counter out of the row.
 */
const Texts = styled.View({ flexShrink: 1 });

const Age = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontWeight: 400,
}));

const Note = styled(BaseText)(({ theme }) => ({
  marginTop: theme.margins.xxs2,
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm3,
  textAlign: 'center',
}));

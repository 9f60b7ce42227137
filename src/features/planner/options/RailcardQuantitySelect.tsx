/*
 * Renders a railcard line in which the quantity decides between an add button and a counter. The
 * two take different paths: adding goes through onSelect to the parent, whereas counting
 * dispatches to the store directly. Both announce the change, and both show it only when the new
 * quantity comes back as a prop.
 */
import { useEffect } from 'react';
import { Pressable } from 'react-native';
import { FormCounter } from '@/components/forms/FormCounter';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { maxTotalPassengers } from '@/model/journeyPlan/passengers';
import { announce } from '@/platform/announce';
import { dispatch } from '@/store/handle';
import { PlusNew } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { removeRailcard, setRailcardQuantity } from '../journeyPlannerOperations';
import type { RailcardSelection } from '../plannerChoices';
import { IconBox } from './IconBox';
import { OptionText } from './OptionField';

type RailcardQuantitySelectProps = {
  /** A railcard without a quantity is not selected. */
  railcard: Pick<RailcardSelection, 'code' | 'label'> & { readonly quantity?: number };
  disableIncrement?: boolean;
  onSelect: (code: string) => void;
};

/** A railcard in the list: a button adds it, and a counter then replaces the button. */
export const RailcardQuantitySelect = ({
  railcard: { code, label, quantity },
  disableIncrement = false,
  onSelect,
}: RailcardQuantitySelectProps) => {
  const formatMessage = useFormatMessage();
  // A railcard that goes from 1 to 0 is announced as, for example, "16-25 Railcard removed".
  const announceChange = (added: boolean) =>
    announce(formatMessage('planScreen.widget.railcardRow.sr.callback', { label, added }));

  // Counting down to 0 sets that quantity first, and this effect then takes the railcard out of
  // the store. An undefined quantity means it is not selected, so there is nothing to remove and
  // the effect does not dispatch again.
  useEffect(() => {
    if (quantity !== undefined && quantity < 1) dispatch(removeRailcard(code));
  }, [code, quantity]);

  // Here 0 is treated like undefined: the label gets no number and the add button shows, even
  // before the effect has removed the railcard.
  return (
    <Row>
      <Name
        accessible
        role="group"
        aria-label={formatMessage('planScreen.widget.sr.railCard.label', {
          label,
          number: quantity || undefined,
        })}
      >
        <OptionText numberOfLines={1}>{label}</OptionText>
      </Name>
      {quantity ? (
        <FormCounter
          value={quantity}
          maxValue={maxTotalPassengers}
          disableIncrement={disableIncrement}
          onCount={(count) => {
            // The comparison uses the quantity of this render, so 2 to 1 is a removal and 1 to 2
            // an addition.
            announceChange(count > quantity);
            dispatch(setRailcardQuantity({ code, quantity: count }));
          }}
        />
      ) : (
        <Pressable
          role="button"
          aria-label={formatMessage('planScreen.widget.addRailcard.sr', { label })}
          hitSlop={{ left: 10, right: 10 }}
          onPress={() => {
            announceChange(true);
            onSelect(code);
          }}
        >
          <IconBox icon={PlusNew} />
        </Pressable>
      )}
    </Row>
  );
};

/**
 * The minimum height equals that of the icon box in the add button, so a line does not get lower
 * when a counter replaces it.
 */
const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.margins.sm,
  minHeight: 42,
}));

const Name = styled.View({ flex: 1 });

/*
 * Shows the season ticket's demographic in a row that opens a bottom sheet with the two choices.
 * The choice itself lives in the planner's store, and only the visibility of the sheet is local.
 * Choosing dispatches the new value and closes the sheet, and the row then redraws from the store.
 */
import { useState } from 'react';
import { Pressable } from 'react-native';
import { useAccessibilityFocus } from '@/components/accessibility/useAccessibilityFocus';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { SelectModalOption } from '@/components/select/SelectModalOption';
import { SelectModalLine, SelectModalSheet } from '@/components/select/SelectModalSheet';
import type { SelectOption } from '@/components/select/selectOption';
import { FlexiSeasonDemographic } from '@/config/seasonTickets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useDispatch, useSelector } from '@/store/hooks';
import { setSeasonFlexiDemographic } from '../journeyPlannerOperations';
import { getJourneyPlanner } from '../journeyPlannerSelectors';
import { OptionField } from '../options/OptionField';
import { FieldRow } from './DateField';

const { ADULT, CHILD } = FlexiSeasonDemographic;

/** Chooses between adult and child, as a season ticket has only one holder. */
export const DemographicField = () => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { demographic } = useSelector(getJourneyPlanner).seasonFlexiTicket;
  const [isVisible, setIsVisible] = useState(false);
  const field = useAccessibilityFocus();
  const title = formatMessage('planScreen.widget.passengers.label');
  // Short names for the closed row, looked up by the stored value. A value without an entry leaves
  // the row's text empty instead of failing, thanks to the optional call to trim.
  const names: Readonly<Record<string, string>> = {
    [ADULT]: formatMessage('planScreen.widget.adultRow.label'),
    [CHILD]: formatMessage('planScreen.widget.childRow.label'),
  };
  // The sheet has its own, separate texts for the same two values; a new demographic needs an
  // entry both here and in the names above.
  const options: readonly SelectOption<string>[] = [
    { value: ADULT, label: formatMessage('planScreen.widget.adultRow.option') },
    { value: CHILD, label: formatMessage('planScreen.widget.childRow.option') },
  ];

  // Shared by choosing, dismissing and the sheet's own close event, so each way out returns
  // accessibility focus to the row. Without it, a screen reader user could lose their place when
  // the sheet disappears.
  const close = () => {
    setIsVisible(false);
    field.setFocus();
  };

  return (
    <OptionField>
      <Pressable
        ref={field.ref}
        role="button"
        aria-label={formatMessage('planScreen.widget.passengersSeason.sr', {
          selected: demographic,
        })}
        onPress={() => setIsVisible(true)}
      >
        <FieldRow label={title} text={names[demographic]?.trim()} />
      </Pressable>
      <BottomSheet isVisible={isVisible} onClose={close} label={title} ignoresSwipes>
        <SelectModalSheet
          header={title}
          options={options}
          selectedValue={demographic}
          onSelect={(chosen) => () => {
            // onSelect is curried: it takes the option's value and returns the press handler, so
            // nothing is dispatched while the options are being drawn.
            dispatch(setSeasonFlexiDemographic(chosen));
            close();
          }}
          OptionComponent={SelectModalOption}
          OptionSeparatorComponent={SelectModalLine}
          fullHeight
          buttons={[]}
          dismissText={formatMessage('forms.select.dismiss')}
          dismissLabel={formatMessage('forms.select.sr.dismiss')}
          onDismiss={close}
        />
      </BottomSheet>
    </OptionField>
  );
};

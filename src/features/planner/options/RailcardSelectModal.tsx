/*
 * Renders a field with the chosen railcards and a sheet that offers all railcards of the config.
 * The chosen values come from the parent, are matched to the options by code and reach the lines
 * through SelectModalSheet; a line then adds or counts its railcard. As there is nothing left to
 * save, confirming, dismissing and closing all do the same: they hide the sheet and return the
 * focus to the field. A further button leads to buying a digital railcard when the customer may be
 * offered one.
 */
import { useState } from 'react';
import { Pressable } from 'react-native';
import { useAccessibilityFocus } from '@/components/accessibility/useAccessibilityFocus';
import { RailcardIcon } from '@/components/layout/RailcardIcon';
import { BottomSheet } from '@/components/modals/BottomSheet';
import {
  type SelectModalButton,
  SelectModalLine,
  SelectModalSheet,
} from '@/components/select/SelectModalSheet';
import type { SelectOptionProps } from '@/components/select/selectOption';
import { BoldText } from '@/components/text/presets';
import { DRC_STATE } from '@/config/digitalRailcards';
import { Railcards } from '@/config/railcards';
import { Routes } from '@/config/routes';
import { getCustomerDRCs } from '@/features/digitalRailcards/digitalRailcardsSlice';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useSelector } from '@/store/hooks';
import { CaretNew, PlusNew } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { RailcardSelection } from '../plannerChoices';
import { OptionField, OptionRow, OptionText } from './OptionField';
import { RailcardQuantitySelect } from './RailcardQuantitySelect';

type RailcardSelectModalProps = {
  values: readonly RailcardSelection[];
  /** Called with the code of the railcard to add. */
  onSelect: (code: string) => void;
  disableItemIncrement?: boolean;
  error?: string;
};

/**
 * Shows the chosen railcards and opens a sheet with all of them. Each change applies immediately.
 */
export const RailcardSelectModal = ({
  values,
  onSelect,
  disableItemIncrement = false,
  error,
}: RailcardSelectModalProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const field = useAccessibilityFocus();
  const [isVisible, setIsVisible] = useState(false);
  const canBuyRailcard = useCanBuyRailcard();

  // Focus returns to the field that opened the sheet, so that a screen reader is not left on
  // content that is gone.
  const close = () => {
    setIsVisible(false);
    field.setFocus();
  };
  // Navigating does not change isVisible, which is this component's own state, so the sheet has to
  // be closed here as well.
  const buyRailcard = () => {
    close();
    navigate(Routes.MENU, { screen: Routes.MENU_MAIN, params: { openDRC: true } });
  };

  const title = formatMessage('planScreen.widget.railcardRow.label');
  // A new array on each render, so the unshift below cannot pile up buttons.
  const buttons: SelectModalButton[] = [
    { title: formatMessage('forms.select.confirm'), type: 'primary', onPress: close },
  ];
  if (canBuyRailcard) {
    // Goes in front of Confirm and has no type, which leaves Confirm as the only button marked
    // primary.
    buttons.unshift({
      title: formatMessage('planScreen.widget.buyDRC.label'),
      sr: formatMessage('planScreen.widget.buyDRC.label.sr'),
      onPress: buyRailcard,
    });
  }

  // The options follow the order of the config and not the order of choosing. A railcard that is
  // not among the values gets an undefined quantity, which its line takes as not selected. The
  // increment limit is the same for each option because it concerns the total and not one
  // railcard. With no values, the field's label message gets undefined instead of an empty list of
  // names.
  return (
    <OptionField error={error}>
      <Pressable
        ref={field.ref}
        role="button"
        aria-label={formatMessage('planScreen.widget.sr.railcardRow.label', {
          railcards: values.map(({ label }) => label).join(', ') || undefined,
        })}
        onPress={() => setIsVisible(true)}
      >
        <OptionRow>
          <Chosen>
            <BoldText>{title}</BoldText>
            {values.map((railcard) => (
              <ChosenRailcard key={railcard.code} railcard={railcard} />
            ))}
          </Chosen>
          {values.length > 0 ? (
            <CaretNew width={24} height={24} color={icon.secondary} />
          ) : (
            <PlusNew width={24} height={24} color={icon.primary} />
          )}
        </OptionRow>
      </Pressable>
      <BottomSheet isVisible={isVisible} onClose={close} label={title} ignoresSwipes>
        <SelectModalSheet
          header={title}
          options={Railcards.map(
            ({ code, label }): RailcardOption => ({
              value: code,
              label,
              quantity: values.find((railcard) => railcard.code === code)?.quantity,
              disableIncrement: disableItemIncrement,
            }),
          )}
          onSelect={(code) => () => onSelect(code)}
          OptionComponent={RailcardLine}
          OptionSeparatorComponent={SelectModalLine}
          fullHeight={false}
          buttons={buttons}
          dismissText={formatMessage('forms.select.dismiss')}
          dismissLabel={formatMessage('forms.select.sr.dismiss')}
          onDismiss={close}
        />
      </BottomSheet>
    </OptionField>
  );
};

/**
 * An expired railcard does not stop the offer, only an active one does. A customer without digital
 * railcards gets it whenever the feature is on, since some is false for an empty list.
 */
const useCanBuyRailcard = () => {
  const { enableDigitalRailcards } = useFeatureFlags();
  const { customerDRCs } = useSelector(getCustomerDRCs);
  return enableDigitalRailcards && !customerDRCs.some(({ state }) => state === DRC_STATE.ACTIVE);
};

const ChosenRailcard = ({ railcard }: { railcard: RailcardSelection }) => {
  const formatMessage = useFormatMessage();
  // The visible text has a number only from 2 on: a quantity of 2 gives "16-25 Railcard (2)" and 1
  // gives the plain label. The spoken label gets the number in both cases.
  const { label, quantity } = railcard;
  return (
    <ChosenRow
      accessible
      role="group"
      aria-label={formatMessage('planScreen.widget.sr.railCard.label', { label, number: quantity })}
    >
      <RailcardIcon railcard={railcard} width={18} />
      <OptionText numberOfLines={1}>{quantity > 1 ? `${label} (${quantity})` : label}</OptionText>
    </ChosenRow>
  );
};

type RailcardOption = {
  readonly value: string;
  readonly label: string;
  /**
   * Absent for a railcard that has not been chosen.
   */
  readonly quantity?: number;
  readonly disableIncrement: boolean;
};

const RailcardLine = ({ option, onSelect }: SelectOptionProps<RailcardOption>) => {
  // Calling onSelect while rendering adds nothing: it returns a handler with the code already
  // bound, and the row runs that handler on a press.
  const { value: code, label, quantity, disableIncrement } = option;
  return (
    <Line>
      <RailcardQuantitySelect
        railcard={{ code, label, quantity }}
        disableIncrement={disableIncrement}
        onSelect={onSelect(code, option)}
      />
    </Line>
  );
};

/**
 * Takes the width that the caret or plus icon leaves, with the chosen railcards stacked below the
 * title.
 */
const Chosen = styled.View(({ theme }) => ({ flex: 1, gap: theme.margins.xs }));

const ChosenRow = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs3,
}));

const Line = styled.View(({ theme }) => ({ paddingVertical: theme.paddings.xs3 }));

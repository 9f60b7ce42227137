import { type ComponentType, type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Pressable } from 'react-native';
import { pressOnSpace } from '@/components/forms/pressOnSpace';
import { BottomSheet } from '@/components/modals/BottomSheet';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { fieldTestId } from './fieldTestId';
import { SelectModalOption } from './SelectModalOption';
import { type SelectModalButton, SelectModalLine, SelectModalSheet } from './SelectModalSheet';
import {
  SelectModalTriggerInput,
  type SelectModalTriggerInputProps,
  type SelectTriggerStyles,
} from './SelectModalTriggerInput';
import type { SelectOption, SelectOptionProps } from './selectOption';

export interface SelectModalHandle {
  readonly open: () => void;
  readonly close: () => void;
}

export type SelectModalProps<Option extends SelectOption> = SelectTriggerStyles & {
  options: readonly Option[];
  value?: Option['value'];
  onSelect?: (value: Option['value'], option: Option) => void;
  /** Called whenever the customer closes the sheet, in whatever way. */
  onClose?: () => void;
  fieldLabel: string;
  fieldSrLabelKey?: MessageId;
  /** Replaces the field's label. */
  modalHeader?: string;
  modalSubHeader?: string;
  dismissModalText?: string;
  dismissModalSRText?: string;
  OptionComponent?: ComponentType<SelectOptionProps<Option>>;
  OptionSeparatorComponent?: ComponentType;
  InputTriggerComponent?: ComponentType<SelectModalTriggerInputProps>;
  inputTriggerPlaceholder?: string;
  marginTop?: number;
  marginBottom?: number;
  disabled?: boolean;
  required?: boolean;
  errorMessage?: string;
  /** Lets the sheet fill the screen; otherwise it takes at most 60 % of it. */
  fullHeight?: boolean;
  /** Whether the screen reader reads the field as one element. */
  accessible?: boolean;
  additionalBtns?: readonly SelectModalButton[];
  /** Called just before a press opens the sheet. */
  onFocus?: () => void;
  testId?: string;
  /** Replaces the text field that opens the sheet. */
  children?: ReactNode;
  ref?: Ref<SelectModalHandle>;
};

/** A form field for one value of a short list, which opens in a sheet. */
export const SelectModal = <Option extends SelectOption>({
  options,
  value,
  onSelect,
  onClose,
  fieldLabel,
  fieldSrLabelKey = 'forms.select.sr.input',
  modalHeader,
  modalSubHeader,
  dismissModalText,
  dismissModalSRText,
  OptionComponent = SelectModalOption,
  OptionSeparatorComponent = SelectModalLine,
  InputTriggerComponent = SelectModalTriggerInput,
  inputTriggerPlaceholder,
  disabled = false,
  required = false,
  errorMessage,
  fullHeight = true,
  accessible = true,
  additionalBtns = [],
  onFocus,
  testId,
  children,
  ref,
  ...look
}: SelectModalProps<Option>) => {
  const formatMessage = useFormatMessage();
  const [isVisible, setIsVisible] = useState(false);
  const chosen = options.find((option) => option.value === value);
  const displayValue = chosen?.label ?? inputTriggerPlaceholder;
  const header = modalHeader || fieldLabel;

  const openByPress = () => {
    onFocus?.();
    setIsVisible(true);
  };
  const close = () => {
    setIsVisible(false);
    onClose?.();
  };
  useImperativeHandle(
    ref,
    () => ({ open: () => setIsVisible(true), close: () => setIsVisible(false) }),
    [],
  );

  return (
    <>
      <Pressable
        role="radiogroup"
        accessible={accessible}
        aria-label={formatMessage(fieldSrLabelKey, {
          required,
          fieldLabel,
          selected: chosen?.label,
        })}
        testID={testId ?? fieldTestId(fieldLabel)}
        disabled={disabled}
        onPress={openByPress}
        {...(!disabled && pressOnSpace(openByPress))}
      >
        {children ?? (
          <InputTriggerComponent
            {...look}
            displayValue={displayValue}
            label={fieldLabel}
            required={required}
            isDisabled={disabled}
            hasError={!!errorMessage}
            errorMessage={errorMessage}
            onPress={openByPress}
            testIDLabel={`${fieldLabel}_TRIGGER_INPUT_LABEL`}
            testIDValue={displayValue ? `${fieldLabel}_TRIGGER_INPUT_VALUE` : undefined}
            testIDError={errorMessage ? `${fieldLabel}_TRIGGER_INPUT_ERROR` : undefined}
          />
        )}
      </Pressable>
      <BottomSheet isVisible={isVisible} onClose={close} label={header} ignoresSwipes>
        <SelectModalSheet
          options={options}
          selectedValue={value}
          onSelect={(chosenValue, option) => () => {
            onSelect?.(chosenValue, option);
            close();
          }}
          OptionComponent={OptionComponent}
          OptionSeparatorComponent={OptionSeparatorComponent}
          header={header}
          subHeader={modalSubHeader}
          fullHeight={fullHeight}
          buttons={additionalBtns.map((button) => ({
            ...button,
            onPress: () => {
              close();
              button.onPress?.();
            },
          }))}
          dismissText={dismissModalText || formatMessage('forms.select.dismiss')}
          dismissLabel={dismissModalSRText || formatMessage('forms.select.sr.dismiss')}
          onDismiss={close}
        />
      </BottomSheet>
    </>
  );
};

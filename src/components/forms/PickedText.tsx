import { FormTextInput, type FormTextInputProps } from './FormTextInput';

type PickedTextProps = Omit<FormTextInputProps, 'onChangeText'> &
  Partial<Pick<FormTextInputProps, 'onChangeText'>>;

const doNothing = () => {};

/** A text field as the visible part of a picker: presses and focus go to the picker. */
export const PickedText = ({ onChangeText = doNothing, ...others }: PickedTextProps) => (
  <FormTextInput
    editable={false}
    pointerEvents="none"
    tabIndex={-1}
    aria-hidden
    {...others}
    onChangeText={onChangeText}
  />
);

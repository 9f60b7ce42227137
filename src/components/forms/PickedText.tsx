import { FormTextInput, type FormTextInputProps } from './FormTextInput';

type PickedTextProps = Omit<FormTextInputProps, 'onChangeText'> &
  Partial<Pick<FormTextInputProps, 'onChangeText'>>;

const doNothing = () => {};

/** A text field that only shows a picker's value: presses and focus go to the picker. */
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

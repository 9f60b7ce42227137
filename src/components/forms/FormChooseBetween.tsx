import type { StyleProp, TextStyle, ViewProps } from 'react-native';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { pressOnSpace } from './pressOnSpace';
import { RadioInputItem } from './RadioInputItem';
import { TextFormInputError } from './TextFormInputError';
import { TextInputLabel } from './TextInputLabel';

export interface ChoiceProps<Value extends string> extends ViewProps {
  options: readonly { readonly value: Value; readonly label: string }[];
  selected?: Value | '';
  /** Gets "" when the customer takes the choice back. */
  setSelected?: (value: Value | '') => void;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  required?: boolean;
  /** The end of a message id, after "forms.error." */
  error?: string;
  /** Whether a press on the chosen option takes the choice back. */
  deselecting?: boolean;
  /** Called after `setSelected`, whether or not the choice has changed. */
  onOptionPress?: (value: Value) => void;
}

type Chooser<Value extends string> = Pick<
  ChoiceProps<Value>,
  'selected' | 'setSelected' | 'deselecting' | 'onOptionPress'
>;

export const createOptionPress =
  <Value extends string>({ selected, setSelected, deselecting, onOptionPress }: Chooser<Value>) =>
  (value: Value) => {
    setSelected?.(deselecting && value === selected ? '' : value);
    onOptionPress?.(value);
  };

/** What is wrong with the choice. */
export const ChoiceError = ({ error }: { error?: string }) => {
  const formatMessage = useFormatMessage();
  return error ? (
    <TextFormInputError>{formatMessage(asMessageId(`forms.error.${error}`))}</TextFormInputError>
  ) : null;
};

/** A question with a few answers, one below the other. */
export const FormChooseBetween = <Value extends string>({
  options,
  selected,
  setSelected,
  label,
  labelStyle,
  required = false,
  error,
  deselecting = true,
  onOptionPress,
  ...others
}: ChoiceProps<Value>) => {
  const { fontSizes } = useTheme();
  const choose = createOptionPress({ selected, setSelected, deselecting, onOptionPress });
  return (
    <Group role="radiogroup" aria-label={label} aria-required={required} {...others}>
      {label && (
        <TextInputLabel
          accessible
          aria-label={label}
          fontWeight={600}
          required={required}
          style={labelStyle}
        >
          {label}
        </TextInputLabel>
      )}
      {options.map((option) => (
        <Option
          key={option.value}
          role="radio"
          aria-label={option.label}
          aria-checked={option.value === selected}
          onPress={() => choose(option.value)}
          {...pressOnSpace(() => choose(option.value))}
        >
          <RadioInputItem
            selected={option.value === selected}
            label={option.label}
            labelStyle={{ fontSize: fontSizes.md }}
            marginBottom={false}
          />
        </Option>
      ))}
      <ChoiceError error={error} />
    </Group>
  );
};

const Group = styled.View({});

// High enough for a finger that is not steady.
const Option = styled.Pressable({ minHeight: 44, justifyContent: 'center' });

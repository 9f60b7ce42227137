import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { ChoiceGroup, type ChoiceGroupProps } from './ChoiceGroup';
import { pressOnSpace } from './pressOnSpace';
import { RadioInputItem } from './RadioInputItem';

export interface ChoiceProps<Value extends string> extends ChoiceGroupProps {
  options: readonly { readonly value: Value; readonly label: string }[];
  selected?: Value | '';
  /** Gets "" when the customer takes the choice back. */
  setSelected?: (value: Value | '') => void;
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
  <Value extends string>({
    selected,
    setSelected,
    deselecting = true,
    onOptionPress,
  }: Chooser<Value>) =>
  (value: Value) => {
    setSelected?.(deselecting && value === selected ? '' : value);
    onOptionPress?.(value);
  };

/** A question with a few answers, one below the other. */
export const FormChooseBetween = <Value extends string>({
  options,
  selected,
  setSelected,
  deselecting,
  onOptionPress,
  ...group
}: ChoiceProps<Value>) => {
  const { fontSizes } = useTheme();
  const choose = createOptionPress({ selected, setSelected, deselecting, onOptionPress });
  return (
    <ChoiceGroup
      labelProps={{ accessible: true, 'aria-label': group.label, fontWeight: 600 }}
      {...group}
    >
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
    </ChoiceGroup>
  );
};

// High enough for a finger that is not steady.
const Option = styled.Pressable({ minHeight: 44, justifyContent: 'center' });

import { pressOnSpace } from '@/components/forms/pressOnSpace';
import { BaseText } from '@/components/text/BaseText';
import { isRecord } from '@/model/build';
import { TickCircle } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { SelectOption, SelectOptionProps } from './selectOption';

const testIdOf = (value: unknown) =>
  isRecord(value) && value.name ? String(value.name) : String(value);

/** The default row of a `SelectModal`. */
export const SelectModalOption = <Option extends SelectOption>({
  option,
  selectedValue,
  onSelect,
}: SelectOptionProps<Option>) => {
  const { semantic } = useTheme();
  const isSelected = option.value === selectedValue;
  const press = onSelect(option.value, option);
  return (
    <Row
      $isSelected={isSelected}
      role="radio"
      aria-checked={isSelected}
      accessibilityState={{ selected: isSelected }}
      testID={testIdOf(option.value)}
      onPress={press}
      {...pressOnSpace(press)}
    >
      <Label $isSelected={isSelected}>{option.label}</Label>
      {isSelected && (
        <Mark>
          <TickCircle width={20} height={20} color={semantic.icon.primary} />
        </Mark>
      )}
    </Row>
  );
};

const Row = styled.Pressable<{ $isSelected: boolean }>(({ theme, $isSelected }) => ({
  justifyContent: 'center',
  paddingVertical: theme.paddings.md,
  // Beside the tick there is less room for large letters.
  paddingHorizontal: $isSelected ? 45 : theme.paddings.sm,
}));

const Label = styled(BaseText)<{ $isSelected: boolean }>(({ theme, $isSelected }) => ({
  color: theme.semantic.text.primary,
  fontSize: 16,
  fontWeight: $isSelected ? 'bold' : 'normal',
  textAlign: 'center',
}));

const Mark = styled.View({ position: 'absolute', right: 15 });

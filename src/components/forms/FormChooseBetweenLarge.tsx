import { BaseText } from '@/components/text/BaseText';
import { Tick } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { ChoiceGroup } from './ChoiceGroup';
import { type ChoiceProps, createOptionPress } from './FormChooseBetween';
import { pressOnSpace } from './pressOnSpace';

/** A question with a few short answers, as large tiles side by side. */
export const FormChooseBetweenLarge = <Value extends string>({
  options,
  selected,
  setSelected,
  deselecting,
  onOptionPress,
  ...group
}: ChoiceProps<Value>) => {
  const { white } = useTheme().semantic.icon;
  const choose = createOptionPress({ selected, setSelected, deselecting, onOptionPress });
  return (
    <ChoiceGroup {...group}>
      <Row>
        {options.map((option) => {
          const isSelected = option.value === selected;
          return (
            <Tile
              key={option.value}
              role="radio"
              aria-label={option.label}
              aria-checked={isSelected}
              onPress={() => choose(option.value)}
              {...pressOnSpace(() => choose(option.value))}
              style={({ pressed }) => ({
                width: `${Math.round(90 / options.length)}%`,
                opacity: pressed ? 0.6 : 1,
              })}
              $isSelected={isSelected}
              $isWrong={Boolean(group.error)}
            >
              {isSelected && <Tick width={16} height={16} color={white} />}
              <Label $isSelected={isSelected}>{option.label}</Label>
            </Tile>
          );
        })}
      </Row>
    </ChoiceGroup>
  );
};

const Row = styled.View({ flexDirection: 'row', justifyContent: 'space-between' });

const Tile = styled.Pressable<{ $isSelected: boolean; $isWrong: boolean }>(
  ({ theme: { semantic, margins, paddings }, $isSelected, $isWrong }) => ({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: margins.sm,
    padding: paddings.md,
    borderWidth: 1,
    borderRadius: 9,
    borderColor: $isWrong
      ? semantic.text.negative
      : $isSelected
        ? semantic.icon.primary
        : semantic.border.secondary,
    backgroundColor: $isSelected ? semantic.background.primary : semantic.background.picker.primary,
  }),
);

const Label = styled(BaseText)<{ $isSelected: boolean }>(({ theme, $isSelected }) => ({
  flexShrink: 1,
  color: $isSelected ? theme.semantic.text.white : theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md3,
  fontWeight: 500,
}));

import type { StyleProp, ViewStyle } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Tick } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { checkboxLabel } from './checkboxLabel';
import { pressOnSpace } from './pressOnSpace';
import { TextFormInputError } from './TextFormInputError';

export type CheckboxItem = {
  label: string;
  checked: boolean;
  accessibilityLabel?: string;
  subLabel?: string;
};

type FormGroupedCheckboxesProps<Item extends CheckboxItem> = {
  items: readonly Item[];
  onItemPress: (item: Item) => void;
  disabled?: boolean;
  disableByLabel?: string;
  errorMessage?: string;
  /** Aligns each item to the top; the text itself comes from the items. */
  subLabel?: string;
  style?: StyleProp<ViewStyle>;
};

/** The season-ticket types as checkboxes. */
export const FormGroupedCheckboxes = <Item extends CheckboxItem>({
  items,
  onItemPress,
  disabled = false,
  disableByLabel,
  errorMessage,
  subLabel,
  style,
}: FormGroupedCheckboxesProps<Item>) => {
  const formatMessage = useFormatMessage();
  return (
    <Block>
      <Heading
        accessible
        role="group"
        aria-label={formatMessage('planScreen.widget.sr.typeOfSeasonRow.label')}
      >
        <HeadingText>{formatMessage('planScreen.widget.typeOfSeasonRow.label')}</HeadingText>
      </Heading>
      <Chips>
        {items.map((item) => (
          <Chip
            key={item.label}
            item={item}
            onPress={() => onItemPress(item)}
            disabled={disabled || item.label === disableByLabel}
            errorMessage={errorMessage}
            isTop={Boolean(subLabel)}
            style={style}
          />
        ))}
      </Chips>
      {errorMessage ? <TextFormInputError>{errorMessage}</TextFormInputError> : null}
    </Block>
  );
};

type ChipProps = {
  item: CheckboxItem;
  onPress: () => void;
  disabled: boolean;
  errorMessage?: string;
  isTop: boolean;
  style?: StyleProp<ViewStyle>;
};

const borderOf = (checked: boolean, disabled: boolean, errorMessage?: string) => {
  if (checked) return 'checked';
  if (disabled) return 'disabled';
  return errorMessage ? 'error' : 'unchecked';
};

const Chip = ({ item, onPress, disabled, errorMessage, isTop, style }: ChipProps) => {
  const { groupedCheckboxes } = useTheme().forms;
  const { label, subLabel, checked } = item;
  return (
    <ChipFrame
      role="checkbox"
      aria-checked={checked}
      aria-disabled={disabled}
      aria-label={checkboxLabel(item.accessibilityLabel || label, errorMessage)}
      disabled={disabled}
      onPress={onPress}
      {...(!disabled && pressOnSpace(onPress))}
      hitSlop={{ top: 10, bottom: 10 }}
      style={({ pressed }) => [{ opacity: pressed ? 0.7 : 1 }, style]}
      $border={borderOf(checked, disabled, errorMessage)}
    >
      <ChipContent $isTop={isTop}>
        <TickColumn>
          {checked && <Tick width={12} height={12} color={groupedCheckboxes.tickIconColor} />}
        </TickColumn>
        <TextColumn>
          <Label $isDisabled={disabled}>{label}</Label>
          {subLabel ? <SubLabel>{subLabel}</SubLabel> : null}
        </TextColumn>
      </ChipContent>
    </ChipFrame>
  );
};

const Block = styled.View({ width: '100%' });

const Heading = styled.View(({ theme }) => ({
  justifyContent: 'center',
  marginBottom: theme.margins.xxs2,
}));

const HeadingText = styled(BaseText)(({ theme }) => ({
  color: theme.planScreen.text.color,
  fontSize: theme.fontSizes.md,
}));

const Chips = styled.View({ flexDirection: 'row', flexWrap: 'wrap' });

const ChipFrame = styled.Pressable<{ $border: ReturnType<typeof borderOf> }>(
  ({ theme, $border }) => ({
    marginRight: theme.margins.xs2,
    marginBottom: theme.margins.xs2,
    borderWidth: 1.25,
    borderStyle: 'solid',
    borderRadius: 8,
    borderColor: theme.forms.groupedCheckboxes.border[$border],
  }),
);

const ChipContent = styled.View<{ $isTop: boolean }>(({ theme, $isTop }) => ({
  flexGrow: 1,
  flexDirection: 'row',
  alignItems: $isTop ? 'flex-start' : 'center',
  margin: theme.margins.sm,
}));

const TickColumn = styled.View(({ theme }) => ({
  boxSizing: 'content-box',
  width: 12,
  paddingRight: theme.paddings.sm,
}));

const TextColumn = styled.View({ flexShrink: 1 });

const Label = styled(BaseText)<{ $isDisabled: boolean }>(({ theme, $isDisabled }) => ({
  color: $isDisabled ? theme.semantic.text.disabled : theme.semantic.text.primary,
  fontSize: 17,
}));

const SubLabel = styled(BaseText)(({ theme }) => ({
  marginTop: 4,
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
}));

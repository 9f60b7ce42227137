import { isValidElement, type ReactElement, type ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { Tick } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { TextRadioLabel } from './TextRadioLabel';

type RadioInputItemProps = {
  selected?: boolean;
  disabled?: boolean;
  /** A text gets the label's style; an element is rendered as it is. */
  label?: string | ReactElement;
  subTitle?: string;
  description?: string;
  /** Replaces the tick in the circle of the selected item. */
  icon?: ReactNode;
  labelStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  marginBottom?: boolean;
  /** Whether the label fills the rest of the row. */
  isFlex?: boolean;
};

/**
 * Only the look of a radio button. Wrap it in a pressable with the role "radio", and spread
 * `pressOnSpace` on that for keyboards.
 */
export const RadioInputItem = ({
  selected = false,
  disabled = false,
  label,
  subTitle,
  description,
  icon,
  labelStyle,
  iconStyle,
  marginBottom = true,
  isFlex = true,
}: RadioInputItemProps) => {
  const { icon: colors } = useTheme().semantic;
  return (
    <Row $hasMargin={marginBottom}>
      <Circle style={iconStyle} $isSelected={selected} $isDisabled={disabled}>
        {selected &&
          (icon ?? (
            <Tick width={12} height={12} color={disabled ? colors.secondary : colors.white} />
          ))}
      </Circle>
      <LabelBlock $isFlex={isFlex}>
        {isValidElement(label) ? (
          label
        ) : (
          <TextRadioLabel selected={selected} disabled={disabled} style={labelStyle}>
            {label}
          </TextRadioLabel>
        )}
        {subTitle ? <SecondaryText style={labelStyle}>{subTitle}</SecondaryText> : null}
      </LabelBlock>
      {description ? <Description>{description}</Description> : null}
    </Row>
  );
};

const Row = styled.View<{ $hasMargin: boolean }>(({ theme, $hasMargin }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  marginBottom: $hasMargin ? theme.margins.xl : 0,
}));

const Circle = styled.View<{ $isSelected: boolean; $isDisabled: boolean }>(
  ({ theme: { semantic, margins }, $isSelected, $isDisabled }) => {
    const filled = $isDisabled
      ? semantic.background.disabled
      : $isSelected && semantic.icon.primary;
    return {
      width: 20,
      height: 20,
      marginRight: margins.sm,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: 10,
      borderColor: filled || semantic.border.secondary,
      backgroundColor: filled || semantic.background.textField.primary,
    };
  },
);

const LabelBlock = styled.View<{ $isFlex: boolean }>(({ $isFlex }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  ...($isFlex ? { flexGrow: 1, flexShrink: 1, flexBasis: 0 } : { flexShrink: 1 }),
}));

const SecondaryText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
}));

const Description = styled(SecondaryText)(({ theme }) => ({
  width: '100%',
  marginTop: theme.margins.sm,
  paddingLeft: 30,
}));

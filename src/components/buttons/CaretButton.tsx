import { isValidElement, type ReactNode } from 'react';
import { View } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { CaretButtonVariants } from '@/config/appearance';
import { Chevron } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { Theme } from '@/theme/theme';
import { BaseButton, type BaseButtonProps } from './BaseButton';

const { PRIMARY, SECONDARY } = CaretButtonVariants;

type CaretButtonProps = Omit<BaseButtonProps, 'children' | 'icon'> & {
  /** A text gets the label's style; an element is rendered as it is. */
  label?: ReactNode;
  variant?: CaretButtonVariants;
  /** Shown before the label. */
  icon?: ReactNode;
  caretIconVisible?: boolean;
  isCentered?: boolean;
  /** Centres icon, label and caret together. */
  isCenteredWithIcon?: boolean;
  labelColorOverride?: string;
};

const coloursOf = (variant: CaretButtonVariants, { semantic }: Theme) => {
  const { background, border, icon, text } = semantic;
  if (variant === PRIMARY) {
    return {
      fill: background.primary,
      label: text.white,
      caret: icon.white,
      border: icon.primary,
    };
  }
  const isSecondary = variant === SECONDARY;
  return {
    fill: isSecondary ? background.component : background.picker.primary,
    label: isSecondary ? text.primary : text.secondary,
    caret: icon.secondary,
    border: border.primary,
  };
};

/** A full-width row with a caret: a call to action, or an entry of a list. */
export const CaretButton = ({
  label,
  variant = SECONDARY,
  icon,
  caretIconVisible = true,
  isCentered = false,
  isCenteredWithIcon = false,
  labelFontSize = 18,
  labelColorOverride,
  showSideBorders = true,
  disabled = false,
  loading = false,
  ...others
}: CaretButtonProps) => {
  const theme = useTheme();
  const { background, icon: iconColours, text } = theme.semantic;
  const colours = coloursOf(variant, theme);

  return (
    <BaseButton
      borderWidth={1}
      fullWidth
      spaceBetween
      alignItems={loading ? 'center' : 'flex-start'}
      backgroundColor={colours.fill}
      backgroundColorDisabled={background.disabled}
      labelColor={colours.label}
      labelColorDisabled={text.disabled}
      borderColor={colours.border}
      showSideBorders={showSideBorders}
      disabled={disabled}
      loading={loading}
      {...others}
    >
      {(pressed) => {
        // A pressed button has no background, so the primary variant's white text could not be
        // read.
        const isBare = pressed && variant === PRIMARY && !others.backgroundColorPressed;
        const labelColour = isBare ? colours.border : colours.label;
        const caretColour = isBare ? colours.border : colours.caret;
        return (
          <Row $centred={isCenteredWithIcon}>
            {icon ? <Start>{icon}</Start> : <EmptySquare />}
            {isValidElement(label) ? (
              label
            ) : (
              <Label
                $color={labelColorOverride ?? (disabled ? text.disabled : labelColour)}
                $size={labelFontSize}
                $weight={variant === PRIMARY ? 700 : 500}
                $centred={isCentered}
                $fills={!isCenteredWithIcon}
                $shifted={!showSideBorders && !icon}
              >
                {label}
              </Label>
            )}
            {caretIconVisible ? (
              <Caret>
                <Chevron
                  width={24}
                  height={24}
                  color={disabled ? iconColours.disabled : caretColour}
                />
              </Caret>
            ) : (
              <EmptySquare />
            )}
          </Row>
        );
      }}
    </BaseButton>
  );
};

const Row = styled.View<{ $centred: boolean }>(({ $centred }) => ({
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: $centred ? 'center' : 'space-between',
}));

const EmptySquare = styled(View)({ width: 24, height: 24 });

const Start = styled(View)(({ theme }) => ({ marginRight: theme.margins.sm }));

const Caret = styled(View)(({ theme }) => ({ marginLeft: theme.margins.sm }));

const Label = styled(BaseText)<{
  $color: string;
  $size: number;
  $weight: 500 | 700;
  $centred: boolean;
  $fills: boolean;
  $shifted: boolean;
}>((props) => ({
  color: props.$color,
  fontSize: props.$size,
  fontWeight: props.$weight,
  textAlign: props.$centred ? 'center' : 'left',
  flexGrow: props.$fills ? 1 : 0,
  flexShrink: 1,
  flexBasis: props.$fills ? 0 : 'auto',
  left: props.$shifted ? -10 : 0,
}));

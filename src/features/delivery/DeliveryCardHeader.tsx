import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import { pressOnSpace } from '@/components/forms/pressOnSpace';
import { RadioInputItem } from '@/components/forms/RadioInputItem';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { QuestionCircle } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

interface DeliveryCardHeaderProps {
  icon?: ReactNode;
  textCardTitle?: string;
  priceTitle?: string | null;
  isSelected?: boolean;
  isUnavailable?: boolean;
  handlePress?: () => void;
  /** Called for a press on the radio button, which also works while the card is selected. */
  handleCheck?: () => void;
  isCheckBoxVisible?: boolean;
  isCheckBoxDisabled?: boolean;
  onQuestionPress?: () => void;
  disableQuestionIcon?: boolean;
  /** What a screen reader says in place of title and price. */
  accessibilityLabel?: string;
  textAdditional?: string;
}

/** Names a delivery method and its price, and lets the customer choose it. */
export const DeliveryCardHeader = ({
  icon,
  textCardTitle = '',
  priceTitle,
  isSelected = false,
  isUnavailable = false,
  handlePress,
  handleCheck,
  isCheckBoxVisible = true,
  isCheckBoxDisabled = false,
  onQuestionPress,
  disableQuestionIcon = false,
  accessibilityLabel = '',
  textAdditional = '',
}: DeliveryCardHeaderProps) => {
  const formatMessage = useFormatMessage();
  const colours = useTheme().semantic.icon;
  const isPriced = !isUnavailable && priceTitle !== formatMessage('plan.delivery.free');
  const check = () => handleCheck?.();

  return (
    <>
      <Row>
        <Method
          role={accessibilityLabel ? 'button' : undefined}
          aria-label={accessibilityLabel || undefined}
          accessible={accessibilityLabel !== ''}
          hitSlop={16}
          disabled={isSelected}
          onPress={() => handlePress?.()}
        >
          {icon}
          <Title $isUnavailable={isUnavailable}>{textCardTitle}</Title>
          {!isUnavailable && priceTitle ? <Price numberOfLines={1}>{priceTitle}</Price> : null}
        </Method>
        {isPriced && !disableQuestionIcon && (
          <Pressable
            role="button"
            aria-label={formatMessage('planScreen.widget.discount.questionBtn.sr')}
            hitSlop={10}
            onPress={() => onQuestionPress?.()}
          >
            <QuestionCircle width={16} height={16} color={colours.secondary} />
          </Pressable>
        )}
        {isCheckBoxVisible && (
          <>
            <RadioSpace />
            <Radio
              role="radio"
              aria-label={textCardTitle}
              aria-checked={isSelected}
              disabled={isCheckBoxDisabled}
              onPress={check}
              {...pressOnSpace(check)}
            >
              <RadioInputItem
                selected={isSelected}
                disabled={isCheckBoxDisabled}
                marginBottom={false}
                isFlex={false}
                iconStyle={{ marginRight: 0 }}
              />
            </Radio>
          </>
        )}
      </Row>
      {textAdditional ? <Additional>{textAdditional}</Additional> : null}
    </>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs3,
}));

const Method = styled.Pressable(({ theme }) => ({
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs3,
  minHeight: 32,
}));

const Title = styled(BaseText)<{ $isUnavailable: boolean }>(
  ({ theme: { semantic, fontSizes }, $isUnavailable }) => ({
    flex: 1,
    color: $isUnavailable ? semantic.text.noticeBold : semantic.text.primary,
    fontSize: fontSizes.md,
    fontWeight: 500,
  }),
);

const Price = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
  textAlign: 'right',
}));

const RadioSpace = styled.View({ width: 24 });

const Radio = styled.Pressable({ position: 'absolute', top: 6, right: 0 });

const Additional = styled(BaseText)(({ theme }) => ({
  marginTop: theme.margins.xs3,
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm3,
}));

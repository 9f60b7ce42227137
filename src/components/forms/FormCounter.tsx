import { useEffect, useState } from 'react';
import { BaseText } from '@/components/text/BaseText';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { MinusNew, PlusNew } from '@/theme/icons/controls';
import type { Icon } from '@/theme/icons/toStyledIcon';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

type FormCounterProps = {
  onCount: (count: number) => void;
  minValue?: number;
  maxValue?: number;
  incrementBy?: number;
  /** 0 counts as no value and shows `minValue`. */
  value?: number;
  defaultValue?: number;
  disableDecrement?: boolean;
  disableIncrement?: boolean;
  decrementAccessibilityLabelKey?: MessageId;
  incrementAccessibilityLabelKey?: MessageId;
};

export const FormCounter = ({
  onCount,
  minValue = 0,
  maxValue = 99,
  incrementBy = 1,
  value,
  defaultValue = 0,
  disableDecrement = false,
  disableIncrement = false,
  decrementAccessibilityLabelKey = 'counter.sr.decreaseButton',
  incrementAccessibilityLabelKey = 'counter.sr.increaseButton',
}: FormCounterProps) => {
  const [count, setCount] = useState(value || defaultValue);
  useEffect(() => setCount(value || minValue), [value, minValue]);

  const change = (next: number) => {
    setCount(next);
    onCount(next);
  };

  return (
    <Row>
      <CounterButton
        icon={MinusNew}
        labelKey={decrementAccessibilityLabelKey}
        count={count}
        disabled={disableDecrement || count <= minValue}
        onPress={() => change(Math.max(minValue, count - incrementBy))}
      />
      <CountBox>
        <Count accessible={false} numberOfLines={1}>
          {count}
        </Count>
      </CountBox>
      <CounterButton
        icon={PlusNew}
        labelKey={incrementAccessibilityLabelKey}
        count={count}
        disabled={disableIncrement || count >= maxValue}
        onPress={() => change(Math.min(maxValue, count + incrementBy))}
      />
    </Row>
  );
};

type CounterButtonProps = {
  icon: Icon;
  labelKey: MessageId;
  count: number;
  disabled: boolean;
  onPress: () => void;
};

const CounterButton = ({
  icon: ButtonIcon,
  labelKey,
  count,
  disabled,
  onPress,
}: CounterButtonProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  return (
    <Button
      role="button"
      aria-label={formatMessage(labelKey, { value: count, disabled })}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => ({ opacity: pressed ? 0.7 : 1 })}
    >
      <ButtonIcon width={32} height={32} color={disabled ? icon.disabled : icon.white} />
    </Button>
  );
};

const Row = styled.View({ flexDirection: 'row', alignItems: 'center' });

const Button = styled.Pressable(({ theme, disabled }) => ({
  width: 42,
  height: 42,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: theme.semantic.radius.m,
  backgroundColor: disabled
    ? theme.semantic.background.disabled
    : theme.semantic.background.primary,
}));

const CountBox = styled.View({
  minWidth: 42,
  minHeight: 42,
  paddingHorizontal: 4,
  alignItems: 'center',
  justifyContent: 'center',
});

const Count = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.lg,
  fontWeight: 600,
}));

import { useState } from 'react';
import { PanResponder, ScrollView, useWindowDimensions } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ToggleButton } from '@/components/buttons/ToggleButton';
import { TransparentButton } from '@/components/buttons/TransparentButton';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { BaseText } from '@/components/text/BaseText';
import {
  DATE_TIME_PICKER_ANIMATION_DURATION_ANDROID,
  DATE_TIME_PICKER_ANIMATION_DURATION_IOS,
} from '@/config/appearance';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { DateWheel, type DateWheelProps } from '@/platform/dateWheel/dateWheel';
import { isAndroid } from '@/platform/system';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

type WheelLook = 'textColor' | 'secondaryTextColor' | 'selectionColor' | 'colorScheme' | 'names';

type DateTimePickerSheetProps = {
  isVisible: boolean;
  title: string;
  isToggled: boolean;
  onToggle?: (isToggled: boolean) => void;
  onConfirm: () => void;
  onDepartNow?: () => void;
  onOpenReturn?: () => void;
  onCancel: () => void;
  wheel: Omit<DateWheelProps, WheelLook> & Partial<DateWheelProps>;
};

const WIDEST_TOGGLE = 400;
/** With larger text, the buttons below the wheel would not fit on a small phone. */
const LARGEST_SCALE = 1.3;
const slim = { paddingHorizontal: 0, paddingVertical: 4 };

/** Keeps a finger that turns the wheel from pulling the sheet down. */
const keepDrags = () =>
  PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { dy }) => Math.abs(dy) > 5,
    onPanResponderTerminationRequest: () => false,
    onShouldBlockNativeResponder: () => false,
  }).panHandlers;

export const DateTimePickerSheet = ({
  isVisible,
  title,
  isToggled,
  onToggle,
  onConfirm,
  onDepartNow,
  onOpenReturn,
  onCancel,
  wheel,
}: DateTimePickerSheetProps) => {
  const formatMessage = useFormatMessage();
  const { semantic, paddings, colorSchema } = useTheme();
  const { width } = useWindowDimensions();
  const [wheelDrags] = useState(keepDrags);

  return (
    <BottomSheet
      isVisible={isVisible}
      onClose={onCancel}
      label={title}
      hideDuration={
        isAndroid()
          ? DATE_TIME_PICKER_ANIMATION_DURATION_ANDROID
          : DATE_TIME_PICKER_ANIMATION_DURATION_IOS
      }
      testID="ActionModal"
    >
      <Panel $canShrink>
        <ScrollView bounces={false}>
          <Heading role="heading" maxFontSizeMultiplier={LARGEST_SCALE}>
            {title}
          </Heading>
          <Line />
          <Block>
            {onToggle && (
              <Toggle
                labelLeft={formatMessage('dateTimePicker.toggleLeft.label')}
                accessibilityLabelLeftKey="dateTimePicker.toggleLeft.label.sr"
                labelRight={formatMessage('dateTimePicker.toggleRight.label')}
                accessibilityLabelRightKey="dateTimePicker.toggleRight.label.sr"
                value={isToggled}
                onToggle={onToggle}
                width={Math.min(width - 4 * paddings.md, WIDEST_TOGGLE)}
                marginHorizontal={30}
              />
            )}
            <WheelFrame {...wheelDrags}>
              <DateWheel
                textColor={semantic.text.primary}
                secondaryTextColor={semantic.text.secondary}
                selectionColor={semantic.background.picker.primary}
                colorScheme={colorSchema}
                names={{
                  day: formatMessage('dateTimePicker.wheel.sr.day'),
                  month: formatMessage('dateTimePicker.wheel.sr.month'),
                  year: formatMessage('dateTimePicker.wheel.sr.year'),
                  hour: formatMessage('dateTimePicker.wheel.sr.hour'),
                  minute: formatMessage('dateTimePicker.wheel.sr.minute'),
                }}
                {...wheel}
              />
            </WheelFrame>
          </Block>
          <Line />
          {onDepartNow && (
            <Action>
              <TransparentButton {...slim} onPress={onDepartNow}>
                <ActionText>{formatMessage('dateTimePicker.departNowButton.title')}</ActionText>
              </TransparentButton>
            </Action>
          )}
          {onOpenReturn && (
            <Action>
              <TransparentButton {...slim} onPress={onOpenReturn}>
                <ActionText>{formatMessage('dateTimePicker.returnWithinMonth.title')}</ActionText>
              </TransparentButton>
            </Action>
          )}
        </ScrollView>
        <Action>
          <PrimaryButton {...slim} onPress={onConfirm}>
            {formatMessage('dateTimePicker.confirmButton.title')}
          </PrimaryButton>
        </Action>
      </Panel>
      <CancelPanel>
        <TransparentButton {...slim} onPress={onCancel}>
          <ActionText $isBold>{formatMessage('dateTimePicker.cancelButton.title')}</ActionText>
        </TransparentButton>
      </CancelPanel>
    </BottomSheet>
  );
};

const Panel = styled.View<{ $canShrink?: boolean }>(({ theme, $canShrink }) => ({
  flexShrink: $canShrink ? 1 : 0,
  padding: theme.paddings.md,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const CancelPanel = styled(Panel)(({ theme }) => ({
  marginTop: 10,
  paddingVertical: theme.paddings.sm,
}));

const Block = styled.View(({ theme }) => ({
  paddingHorizontal: theme.paddings.md,
  paddingVertical: theme.paddings.sm,
}));

const Heading = styled(BaseText)(({ theme }) => ({
  paddingVertical: theme.paddings.sm,
  color: theme.semantic.text.primary,
  fontSize: 21,
  textAlign: 'center',
}));

const Line = styled.View(({ theme }) => ({
  height: 1,
  backgroundColor: theme.semantic.line.primary,
}));

const Toggle = styled(ToggleButton)(({ theme }) => ({ marginBottom: theme.margins.sm }));

const WheelFrame = styled.View(({ theme }) => ({ marginHorizontal: -theme.paddings.md }));

const Action = styled.View(({ theme }) => ({ marginTop: theme.margins.sm }));

const ActionText = styled(BaseText).attrs<{ $isBold?: boolean }>(() => ({
  maxFontSizeMultiplier: LARGEST_SCALE,
}))(({ theme, $isBold }) => ({
  marginVertical: theme.margins.xxs,
  color: theme.semantic.text.title,
  fontSize: theme.fontSizes.md3,
  fontWeight: $isBold ? 600 : 400,
  textAlign: 'center',
}));

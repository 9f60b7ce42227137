import { Pressable } from 'react-native';
import { BrandSwitch } from '@/components/forms/BrandSwitch';
import { BodyText } from '@/components/text/presets';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { isIOS } from '@/platform/system';
import { InfoCircle } from '@/theme/icons/alerts';
import { SwitchMiddleStateAndroid, SwitchMiddleStateIOS } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { InfoModal } from './InfoModal';
import { useHopedValue } from './useHopedValue';

interface SwitchItemProps {
  titleKey: MessageId;
  /** Explains the title when asked to. */
  infoTextKey?: MessageId;
  value?: boolean;
  isTopBorder?: boolean;
  isBottomBorder?: boolean;
  disabled?: boolean;
  /** Says why the switch stands between on and off. */
  subTextKey?: MessageId;
  testID?: string;
  /** Resolves when `value` tells what is stored now. */
  onValueChange: (value: boolean) => unknown;
}

/** Something that can be switched on and off. It moves at once, and back if the change was not stored. */
export const SwitchItem = ({
  titleKey,
  infoTextKey,
  value = false,
  isTopBorder = true,
  isBottomBorder = false,
  disabled = false,
  subTextKey,
  testID,
  onValueChange,
}: SwitchItemProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const [shown, change] = useHopedValue(value, onValueChange);
  const title = formatMessage(titleKey);

  return (
    <Frame $isTopBorder={isTopBorder} $isBottomBorder={isBottomBorder}>
      <Row>
        <Label>
          <Title testID="SWITCH_ITEM_TITLE">{title}</Title>
          {infoTextKey && (
            <InfoModal
              accessibilityLabel={formatMessage('preferences.info.sr', { title })}
              titleComponent={<LargeTitle role="heading">{title}</LargeTitle>}
              textComponent={<BodyText>{formatMessage(infoTextKey)}</BodyText>}
              rightButtonTitle={formatMessage('preferences.modal.close')}
            >
              <InfoCircle width={24} height={24} color={icon.primary} />
            </InfoModal>
          )}
        </Label>
        {subTextKey ? (
          <Pressable
            role="switch"
            aria-checked="mixed"
            aria-label={title}
            hitSlop={15}
            onPress={() => change(true)}
            testID="SWITCH_ITEM_MIDDLE_STATE_BTN"
          >
            {isIOS() ? (
              <SwitchMiddleStateIOS width={50} height={30} />
            ) : (
              <SwitchMiddleStateAndroid width={35} height={30} />
            )}
          </Pressable>
        ) : (
          <BrandSwitch
            value={shown}
            onValueChange={change}
            disabled={disabled}
            aria-label={title}
            testID={testID}
          />
        )}
      </Row>
      {subTextKey && <SubText>{formatMessage(subTextKey)}</SubText>}
    </Frame>
  );
};

const Frame = styled.View<{ $isTopBorder: boolean; $isBottomBorder: boolean }>(
  ({ theme: { semantic, paddings }, $isTopBorder, $isBottomBorder }) => ({
    justifyContent: 'center',
    minHeight: 55,
    paddingVertical: paddings.sm,
    borderColor: semantic.border.primary,
    borderTopWidth: $isTopBorder ? 1 : 0,
    borderBottomWidth: $isBottomBorder ? 1 : 0,
  }),
);

const Row = styled.View({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
});

const Label = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  maxWidth: '70%',
}));

const Title = styled(BodyText)({ flexShrink: 1 });

const LargeTitle = styled(BodyText)(({ theme }) => ({ fontSize: theme.fontSizes.lg }));

const SubText = styled(BodyText)(({ theme }) => ({
  marginTop: theme.margins.xs,
  color: theme.semantic.text.secondary,
}));

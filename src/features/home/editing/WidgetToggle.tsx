import { pressOnSpace } from '@/components/forms/pressOnSpace';
import type { DragHandlers } from '@/components/lists/DraggableList';
import { BaseText } from '@/components/text/BaseText';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Hide, Show } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

interface WidgetToggleProps {
  readonly label: MessageId;
  readonly shown: boolean;
  readonly onPress: () => void;
  readonly drag: DragHandlers;
  /** A second line. */
  readonly additionalTextId?: MessageId;
}

/** Shows or hides a widget when pressed, and can be dragged when held. */
export const WidgetToggle = ({
  label,
  shown,
  onPress,
  drag,
  additionalTextId,
}: WidgetToggleProps) => {
  const formatMessage = useFormatMessage();
  const Icon = shown ? Show : Hide;
  const widgetName = formatMessage(label);
  return (
    <Row
      {...drag}
      {...pressOnSpace(onPress)}
      role="checkbox"
      aria-checked={shown}
      aria-label={formatMessage('configureHomeScreen.sr.widgetItem', { shown, widgetName })}
      $isShown={shown}
      onPress={onPress}
    >
      <Texts>
        <Name $isShown={shown}>{widgetName}</Name>
        {additionalTextId && <More $isShown={shown}>{formatMessage(additionalTextId)}</More>}
      </Texts>
      <Icon width={24} height={24} color={useTheme().semantic.icon.secondary} />
    </Row>
  );
};

const Row = styled.Pressable<{ $isShown: boolean }>(({ theme, $isShown }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: theme.margins.sm,
  minHeight: 56,
  paddingHorizontal: theme.paddings.md,
  paddingVertical: theme.paddings.xs3,
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.s,
  backgroundColor: $isShown
    ? theme.semantic.background.component
    : theme.semantic.background.disabled,
}));

const Texts = styled.View({ flex: 1 });

const Name = styled(BaseText)<{ $isShown: boolean }>(({ theme, $isShown }) => ({
  color: $isShown ? theme.semantic.text.primary : theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md2,
  // In a browser a drag would select it.
  userSelect: 'none',
}));

const More = styled(Name)(({ theme }) => ({ fontSize: theme.fontSizes.md }));

import { BaseText } from '@/components/text/BaseText';
import { InfoCircle, MajorDisruption, WarningOutline } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { Theme } from '@/theme/theme';

export const MessageType = { ERROR: 'error', INFO: 'info', WARNING: 'warning' } as const;
export type MessageType = (typeof MessageType)[keyof typeof MessageType];

const getLook = (type: MessageType, { assistedTravel, passengerAssist }: Theme) => {
  const { warning } = assistedTravel;
  const { info, error } = passengerAssist;
  switch (type) {
    case MessageType.WARNING:
      return { Icon: WarningOutline, iconColor: warning.textColor, ...warning };
    case MessageType.INFO:
      return { Icon: InfoCircle, textColor: assistedTravel.mainTextColor, ...info };
    default:
      return { Icon: MajorDisruption, ...error };
  }
};

interface MessageProps {
  type: MessageType;
  message: string;
  topMargin?: boolean;
  bottomMargin?: boolean;
}

/** A text in a coloured box. */
export const Message = ({
  type,
  message,
  topMargin = false,
  bottomMargin = true,
}: MessageProps) => {
  const { Icon, iconColor, textColor, backgroundColor } = getLook(type, useTheme());
  return (
    <Box $color={backgroundColor} $top={topMargin} $bottom={bottomMargin}>
      <Icon width={20} height={20} color={iconColor} />
      <Text $color={textColor}>{message}</Text>
    </Box>
  );
};

const Box = styled.View<{ $color: string; $top: boolean; $bottom: boolean }>(
  ({ theme, $color, $top, $bottom }) => ({
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.margins.sm,
    marginTop: $top ? theme.margins.md : 0,
    marginBottom: $bottom ? theme.margins.md : 0,
    padding: theme.paddings.sm,
    borderRadius: theme.semantic.radius.s,
    backgroundColor: $color,
  }),
);

const Text = styled(BaseText)<{ $color: string }>(({ theme, $color }) => ({
  flex: 1,
  color: $color,
  fontSize: theme.fontSizes.md,
}));

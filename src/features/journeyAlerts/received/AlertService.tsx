import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ServiceTime } from '@/model/ServiceTime';
import { getAlertColors } from '@/services/push/alertDisplay';
import { ArrowLong, Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { ReceivedAlert } from '../records';

const getTime = (text?: string) =>
  text ? new ServiceTime(text.replace(' ', 'T')).format('H:mm') : '';

interface AlertServiceProps {
  alert: ReceivedAlert;
  onPress: () => void;
}

/** The alert's train with its times; a press shows where it stops. */
export const AlertService = ({ alert, onPress }: AlertServiceProps) => {
  const formatMessage = useFormatMessage();
  const theme = useTheme();
  const { heading, color: alertColor, lightColor, isRecovery } = getAlertColors(alert, theme);
  const color = alertColor || theme.semantic.text.primary;
  const title = heading && formatMessage(heading);

  const getEnd = (name: string, scheduled?: string, expected?: string) => {
    const [planned, now] = [getTime(scheduled), getTime(expected)];
    const isLate = Boolean(now) && now !== planned && !isRecovery;
    return { name, time: isLate ? now : planned, missedTime: isLate ? planned : '' };
  };
  const departure = getEnd(alert.originName, alert.std, alert.etd);
  const arrival = getEnd(alert.destinationName, alert.sta, alert.eta);

  const renderEnd = ({ name, time, missedTime }: typeof departure) => (
    <End>
      <Text $color={color}>
        <Time>{time}</Time>
        {missedTime ? ' ' : ''}
        <MissedTime>{missedTime}</MissedTime>
      </Text>
      <Text $color={color} numberOfLines={3}>
        {name}
      </Text>
    </End>
  );
  return (
    <Card
      role="link"
      aria-label={formatMessage('journeyAlert.service.sr', {
        heading: title,
        origin: departure.name,
        departure: departure.time,
        destination: arrival.name,
        arrival: arrival.time,
      })}
      onPress={onPress}
      $border={alertColor || theme.semantic.border.primary}
      $background={lightColor || theme.semantic.background.component}
    >
      <Texts>
        {title ? (
          <Text $color={color}>
            <Time>{title}</Time>
          </Text>
        ) : null}
        <Row>
          {renderEnd(departure)}
          <ArrowLong width={40} height={24} color={color} />
          {renderEnd(arrival)}
        </Row>
      </Texts>
      <Caret width={24} height={24} color={color} />
    </Card>
  );
};

const Card = styled.Pressable<{ $border: string; $background: string }>(
  ({ theme, $border, $background }) => ({
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.margins.xs,
    padding: theme.paddings.sm2,
    borderWidth: 2,
    borderColor: $border,
    borderRadius: theme.semantic.radius.m,
    backgroundColor: $background,
  }),
);

const Texts = styled.View(({ theme }) => ({ flex: 1, gap: theme.margins.sm }));

const Row = styled.View(({ theme }) => ({ flexDirection: 'row', gap: theme.margins.sm }));

const End = styled.View({ flex: 1 });

const Text = styled(BaseText)<{ $color: string }>(({ theme, $color }) => ({
  color: $color,
  fontSize: theme.fontSizes.md,
}));

const Time = styled(BaseText)({ fontWeight: 700 });

const MissedTime = styled(BaseText)(({ theme }) => ({
  fontSize: theme.fontSizes.sm4,
  textDecorationLine: 'line-through',
}));

import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Card } from '@/components/layout/Card';
import { useRedrawAfterAMinute } from '@/components/status/useRedrawAfterAMinute';
import { BaseText } from '@/components/text/BaseText';
import { SmallText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getAlertColors, parseAlertBody } from '@/services/push/alertDisplay';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { AlertsParameters } from '../alertsParameters';
import type { ReceivedAlert } from '../records';
import { getAge, sortNewestFirst } from '../sentTime';
import { useViewedAlerts } from '../useViewedAlerts';

/** What has been sent to the customer, newest first. */
export const ReceivedAlerts = ({ alerts }: { alerts: readonly ReceivedAlert[] }) => {
  const formatMessage = useFormatMessage();
  const theme = useTheme();
  const navigation = useNavigation<NavigationProp<AlertsParameters>>();
  const { viewedAlertsIds, markViewed } = useViewedAlerts(alerts);
  useRedrawAfterAMinute();

  const open = (id: number) => {
    markViewed(id);
    navigation.navigate(Routes.JOURNEY_ALERT, { id });
  };
  return (
    <Card>
      <Heading>
        <Title role="heading">{formatMessage('journeyAlerts.received.title')}</Title>
        <SmallText>
          {formatMessage('journeyAlerts.received.count', { count: alerts.length })}
        </SmallText>
      </Heading>
      {sortNewestFirst(alerts).map((alert) => {
        const { color, lightColor } = getAlertColors(alert, theme, viewedAlertsIds);
        const [alertBody, receivedTime] = [parseAlertBody(alert.body).message, getAge(alert)];
        return (
          <Row
            key={alert.id}
            role="button"
            aria-label={formatMessage('journeyAlerts.details.sr', { alertBody, receivedTime })}
            onPress={() => open(alert.id)}
            style={({ pressed }) => ({ opacity: pressed ? 0.8 : 1 })}
            $color={color}
            $background={lightColor}
          >
            <Texts>
              <Text numberOfLines={2} $color={color}>
                {alertBody}
              </Text>
              <Text $isSmall $color={color}>
                {receivedTime}
              </Text>
            </Texts>
            <Caret width={24} height={24} color={color} />
          </Row>
        );
      })}
    </Card>
  );
};

const Heading = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.margins.xs,
}));

const Title = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 500,
}));

const Row = styled.Pressable<{ $color: string; $background: string }>(
  ({ theme, $color, $background }) => ({
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.margins.sm,
    padding: theme.paddings.sm2,
    borderWidth: 1,
    borderColor: $color || theme.semantic.border.primary,
    borderRadius: theme.semantic.radius.s,
    backgroundColor: $background || theme.semantic.background.component,
  }),
);

const Texts = styled.View(({ theme }) => ({ flex: 1, gap: theme.margins.xs }));

const Text = styled(BaseText)<{ $color: string; $isSmall?: boolean }>(
  ({ theme, $color, $isSmall }) => ({
    color: $color || theme.semantic.text.primary,
    fontSize: $isSmall ? theme.fontSizes.sm4 : theme.fontSizes.md,
  }),
);

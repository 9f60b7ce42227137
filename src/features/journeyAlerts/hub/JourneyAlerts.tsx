import { Card } from '@/components/layout/Card';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { AlertNotification } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { AlertsPage } from '../AlertsPage';
import { SignInPrompt } from '../SignInPrompt';
import {
  useJourneyAlerts,
  useNotificationPreference,
  useReceivedJourneyAlerts,
  useTimetableAlerts,
} from '../useAlerts';
import { AlertActions } from './AlertActions';
import { ReceivedAlerts } from './ReceivedAlerts';

/** What was sent to the customer, and the ways to the alerts behind it. */
export const JourneyAlerts = () => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const { customerId, isAuthenticated } = useSession();
  const disruption = useJourneyAlerts(customerId);
  const timetable = useTimetableAlerts(customerId);
  const received = useReceivedJourneyAlerts(customerId);
  const preference = useNotificationPreference(customerId);
  const isLoading = [disruption, timetable, received, preference].some((read) => read.isLoading);
  const { receivedAlerts = [] } = received;

  const renderContent = () => (
    <>
      {receivedAlerts.length > 0 ? (
        <ReceivedAlerts alerts={receivedAlerts} />
      ) : (
        <Card>
          <Centre>
            <AlertNotification width={40} height={40} color={icon.primary} />
          </Centre>
          <Text>{formatMessage('journeyAlerts.panel.text')}</Text>
        </Card>
      )}
      {isAuthenticated ? (
        <AlertActions
          alertCount={disruption.alerts?.length ?? 0}
          hasTimetableAlerts={Boolean(timetable.alerts?.length)}
          notificationPreference={preference.notificationPreference}
        />
      ) : (
        <SignInPrompt />
      )}
    </>
  );
  return (
    <AlertsPage title={formatMessage('journeyAlerts.title')}>
      {isAuthenticated && isLoading ? <ScreenLoading fixedHeight /> : renderContent()}
    </AlertsPage>
  );
};

const Centre = styled.View({ alignItems: 'center' });

const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  textAlign: 'center',
}));

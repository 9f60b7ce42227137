import { BodyText } from '@/components/text/presets';
import { MyAccountSections } from '@/config/account';
import { Routes } from '@/config/routes';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { LiveService } from '@/model/live/records';
import { navigate } from '@/services/navigation';
import { getAssistanceEntry } from '@/services/openAssistance';
import { openInMenu } from '@/services/openInMenu';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { styled } from '@/theme/styled';
import type { ReceivedAlert } from '../records';

interface TimetableChangeHelpProps {
  alert: ReceivedAlert;
  service?: LiveService;
}

/** What to do when the timetable has changed after the ticket was bought. */
export const TimetableChangeHelp = ({ alert, service }: TimetableChangeHelpProps) => {
  const formatMessage = useFormatMessage();

  const planJourney = () =>
    navigate(Routes.PLAN, {
      screen: Routes.PLAN_JOURNEY_PLANNER,
      params: {
        origin: service?.origin ?? alert.origin,
        destination: service?.destination ?? alert.destination,
        section: Routes.HOME_COMMON_JOURNEY_DETAILS,
        departDateTime: service?.scheduledTime?.departure ?? alert.std?.replace(' ', 'T'),
      },
    });
  const changeTicket = openInMenu(Routes.MY_ACCOUNT, { section: MyAccountSections.TICKETS });
  const updateAssistance = getAssistanceEntry(useFeatureFlags(), Routes.ASSIST_BOOKING_REQUESTS);

  const renderLink = (label: MessageId, open?: () => void) =>
    open ? (
      <Link key={label} role="link" onPress={open}>
        {formatMessage(label)}
      </Link>
    ) : (
      formatMessage(label)
    );
  return (
    <>
      <BodyText>
        {formatMessage('journeyAlert.timetableChange.tickets', {
          planner: renderLink('journeyAlert.timetableChange.planner', planJourney),
          refund: renderLink('journeyAlert.timetableChange.refund', changeTicket),
        })}
      </BodyText>
      <BodyText>
        {formatMessage('journeyAlert.timetableChange.assistance', {
          booking: renderLink('journeyAlert.timetableChange.booking', updateAssistance),
        })}
      </BodyText>
    </>
  );
};

const Link = styled(BodyText)(({ theme }) => ({
  color: theme.semantic.text.title,
  textDecorationLine: 'underline',
}));

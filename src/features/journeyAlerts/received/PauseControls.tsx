import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { BodyText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ServiceTime } from '@/model/ServiceTime';
import type { DisruptionAlert, ReceivedAlert } from '../records';
import { useCreateJourneyAlertMute, useDeleteJourneyAlertMute } from '../useAlertChanges';
import { useSaveFailure } from '../useSaveFailure';
import { PauseControl } from './PauseControl';

interface PauseControlsProps {
  alert: ReceivedAlert;
  /** The one that led to the received alert, if the customer still has it. */
  journeyAlert?: DisruptionAlert;
  /** All of the customer's. */
  journeyAlerts: readonly DisruptionAlert[];
}

const isMuted = ({ mutes = [] }: DisruptionAlert) => mutes.length > 0;

/** Silences this journey or all alerts for today, and ends that again. */
export const PauseControls = ({ alert, journeyAlert, journeyAlerts }: PauseControlsProps) => {
  const formatMessage = useFormatMessage();
  const showFailure = useFailureAlert();
  const showSaveFailure = useSaveFailure();
  const { muteJourneyAlert } = useCreateJourneyAlertMute();
  const { removeMuteJourneyAlert } = useDeleteJourneyAlertMute();

  const muteToday = ({ disruptionAlertId }: DisruptionAlert) => {
    const today = ServiceTime.now().formatDate();
    return muteJourneyAlert(disruptionAlertId, { muteFrom: today, muteUntil: today });
  };
  const reactivate = async ({ disruptionAlertId, mutes = [] }: DisruptionAlert) => {
    if (mutes[0]) {
      await removeMuteJourneyAlert(disruptionAlertId, mutes[0].muteId);
    }
  };
  /** The first failure ends it; what was changed before stays. */
  const changeEach = async (
    alerts: readonly DisruptionAlert[],
    change: (one: DisruptionAlert) => Promise<unknown>,
  ) => {
    try {
      for (const one of alerts) {
        await change(one);
      }
    } catch (error) {
      showFailure((error as Error).message);
    }
  };

  const agreement = formatMessage('journeyAlert.agree');
  return (
    <>
      {journeyAlert && !isMuted(journeyAlert) && (
        <PauseControl
          label={formatMessage('journeyAlert.pause')}
          question={formatMessage('journeyAlert.pause.question', {
            origin: alert.originName,
            destination: alert.destinationName,
          })}
          agreement={formatMessage('journeyAlert.pause.agree')}
          action={() => muteToday(journeyAlert).catch(showSaveFailure)}
        />
      )}
      {journeyAlert && isMuted(journeyAlert) && (
        <>
          <BodyText>{formatMessage('journeyAlert.alertMuted')}</BodyText>
          <PauseControl
            label={formatMessage('journeyAlert.reactivate')}
            question={formatMessage('journeyAlert.reactivate.question')}
            agreement={agreement}
            action={() => changeEach([journeyAlert], reactivate)}
          />
        </>
      )}
      {journeyAlerts.every(isMuted) ? (
        <PauseControl
          isForAll
          label={formatMessage('journeyAlert.reactivateAllAlerts')}
          question={formatMessage('journeyAlert.reactivateAllAlerts.question')}
          agreement={agreement}
          action={() => changeEach(journeyAlerts, reactivate)}
        />
      ) : (
        <PauseControl
          isForAll
          label={formatMessage('journeyAlert.pauseAllAlertsToday')}
          question={formatMessage('journeyAlert.pauseAllAlertsToday.question')}
          agreement={agreement}
          action={() => changeEach(journeyAlerts, muteToday)}
        />
      )}
    </>
  );
};

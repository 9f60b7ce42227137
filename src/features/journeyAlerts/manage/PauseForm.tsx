import { format } from 'date-fns';
import { useState } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormDatePicker } from '@/components/forms/FormDatePicker';
import { RadioRow } from '@/components/forms/RadioRow';
import { useSignInAgain } from '@/components/forms/useSignInAgain';
import { Card } from '@/components/layout/Card';
import { useRedrawAfterAMinute } from '@/components/status/useRedrawAfterAMinute';
import { BodyText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getNowDate, type LondonClockDate } from '@/model/londonTime';
import { ServiceTime } from '@/model/ServiceTime';
import { Alert } from '@/theme/icons/alerts';
import type { DisruptionAlert } from '../records';
import { useCreateJourneyAlertMute } from '../useAlertChanges';
import { useSaveFailure } from '../useSaveFailure';
import { Divider } from './AlertFacts';
import { AlertStations } from './AlertStations';

const options = [
  ['FOREVER', 'journeyAlerts.pause.dontReactivate'],
  ['WEEK', 'journeyAlerts.pause.oneWeek'],
  ['MONTH', 'journeyAlerts.pause.oneMonth'],
  ['CUSTOM', 'journeyAlerts.pause.selectDate'],
] as const;
type PauseAlertOption = (typeof options)[number][0];

/** Null if the pause has no end. */
const getLastDay = (option: PauseAlertOption, pickedDate?: LondonClockDate) => {
  const today = ServiceTime.now();
  const lastDays = {
    FOREVER: null,
    WEEK: today.plus({ weeks: 1 }).formatDate(),
    MONTH: today.plus({ months: 1 }).formatDate(),
    CUSTOM: pickedDate ? format(pickedDate, 'yyyy-MM-dd') : null,
  };
  return lastDays[option];
};

interface PauseFormProps {
  alert: DisruptionAlert;
  onPaused: () => void;
}

/** Pauses an alert from today on. */
export const PauseForm = ({ alert, onPaused }: PauseFormProps) => {
  const formatMessage = useFormatMessage();
  const showFailure = useSaveFailure();
  const signInAgain = useSignInAgain();
  const { muteJourneyAlert, loading } = useCreateJourneyAlertMute();
  const [option, setOption] = useState<PauseAlertOption>();
  const [pickedDate, setPickedDate] = useState<LondonClockDate>();
  useRedrawAfterAMinute();
  const today = ServiceTime.now();

  const pause = async () => {
    if (!option) {
      return;
    }
    try {
      await muteJourneyAlert(alert.disruptionAlertId, {
        muteFrom: today.formatDate(),
        muteUntil: getLastDay(option, pickedDate),
      });
      onPaused();
    } catch (error) {
      if (!(await signInAgain())) {
        showFailure(error);
      }
    }
  };

  return (
    <Card>
      <AlertStations
        Icon={Alert}
        origin={alert.originStationDetail?.name}
        destination={alert.destinationStationDetail?.name}
      />
      <Divider />
      <BodyText>
        {formatMessage('journeyAlerts.pause.from', { date: today.format('dd/MM/yyyy') })}
      </BodyText>
      <BodyText>{formatMessage('journeyAlerts.pause.question')}</BodyText>
      {options.map(([name, label]) => (
        <RadioRow
          key={name}
          label={formatMessage(label)}
          srLabel={formatMessage(`${label}.sr`)}
          isSelected={option === name}
          onSelect={() => setOption(name)}
        />
      ))}
      {option === 'CUSTOM' && (
        <FormDatePicker
          required
          label={formatMessage('journeyAlerts.pause.to')}
          value={pickedDate}
          minimumDate={getNowDate()}
          onConfirm={setPickedDate}
        />
      )}
      <BodyText>{formatMessage('journeyAlerts.pause.reactivation')}</BodyText>
      <BodyText>{formatMessage('journeyAlerts.pause.effect')}</BodyText>
      <PrimaryButton
        loading={loading}
        disabled={loading || !option || (option === 'CUSTOM' && !pickedDate)}
        onPress={pause}
      >
        {formatMessage('manageAlert.pauseAlert')}
      </PrimaryButton>
    </Card>
  );
};

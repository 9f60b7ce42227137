import type { FormatMessage } from '@/i18n/formatMessage';
import { ServiceTime } from '@/model/ServiceTime';
import { getPreference, preferenceTexts } from '../alertChannels';
import { getFirstTrains } from '../firstTrains';
import type { DisruptionAlert, TimetableAlert } from '../records';

/** What a screen reader says of an alert's card. */
export const getSpokenAlert = (
  formatMessage: FormatMessage,
  alert: DisruptionAlert | TimetableAlert,
  days: string,
) => {
  const preference = getPreference(alert);
  const [mute] = alert.mutes ?? [];
  return formatMessage('manageAlert.alertCard.sr', {
    origin: alert.originStationDetail?.name,
    destination: alert.destinationStationDetail?.name,
    departTimes: getFirstTrains(alert).join(', '),
    days,
    preference: preference && formatMessage(preferenceTexts[preference]),
    isMuted: Boolean(mute),
    muteuntil: mute?.muteUntil && new ServiceTime(mute.muteUntil).format('cccc dd LLLL yyyy'),
  });
};

/*
 * Turns a journey alert into what a screen can show. A table gives the heading for each known
 * alert type and tells whether it is good news; the colours follow from that and from the ids of
 * the alerts already opened. The text of an alert is handled separately, by cutting it at fixed
 * pieces of HTML.
 */
import { JourneyAlertType } from '@/config/journeyAlerts';
import type { MessageId } from '@/i18n/dictionary';
import type { Theme } from '@/theme/theme';

type Look = readonly [heading: MessageId, isRecovery: boolean];

/**
 * The `Record` type makes the compiler ask for an entry here when a type is added to the enum.
 */
const looks: Readonly<Record<JourneyAlertType, Look>> = {
  [JourneyAlertType.SERVICE_DISRUPTION]: ['journeyAlerts.service.heading.disruption', false],
  [JourneyAlertType.SERVICE_DELAY]: ['journeyAlerts.service.heading.delayed', false],
  [JourneyAlertType.SERVICE_CANCELLED]: ['journeyAlerts.service.heading.cancelled', false],
  [JourneyAlertType.INDETERMINATE_DELAY]: [
    'journeyAlerts.service.heading.indeterminateDelay',
    false,
  ],
  [JourneyAlertType.INDETERMINATE_DELAY_CLEARED]: [
    'journeyAlerts.service.heading.indeterminateDelayCleared',
    true,
  ],
  [JourneyAlertType.ADHOC_ALERT]: ['journeyAlerts.service.heading.adhocAlert', false],
  [JourneyAlertType.SERVICE_BACK_ON_TIME]: ['journeyAlerts.service.heading.backOntime', true],
  [JourneyAlertType.SERVICE_REINSTATED]: ['journeyAlerts.service.heading.serviceReinstated', true],
  [JourneyAlertType.STATION_INCIDENT]: ['journeyAlerts.service.heading.serviceIncident', false],
  [JourneyAlertType.TIMETABLE_CHANGE]: ['journeyAlerts.service.heading.timetableChange', false],
};

interface Alert {
  readonly id?: string | number;
  readonly alertType?: string;
}

/**
 * Looks at own keys only, so that an inherited name such as 'toString' does not count as a known
 * type.
 */
const isKnown = (type = ''): type is JourneyAlertType => Object.hasOwn(looks, type);

/** An alert that the customer has already opened is grey. */
export const getAlertColors = (
  { id, alertType }: Alert,
  { journeyAlert: colors }: Pick<Theme, 'journeyAlert'>,
  viewedAlertsIds: readonly (string | number)[] = [],
) => {
  const [heading, isRecovery]: Look | ['', false] = isKnown(alertType)
    ? looks[alertType]
    : ['', false];
  // Comes before the check for a heading, so an opened alert of an unknown type is grey too.
  // `includes` compares strictly: the id 5 is not found in ['5'].
  if (id !== undefined && viewedAlertsIds.includes(id)) {
    return { heading, lightColor: colors.lightGrey, color: colors.grey, isRecovery };
  }
  if (!heading) {
    return { heading, lightColor: '', color: '', isRecovery };
  }
  return isRecovery
    ? { heading, lightColor: colors.lightGreen, color: colors.green, isRecovery }
    : { heading, lightColor: colors.lightRed, color: colors.red, isRecovery };
};

/** Returns the text between the first `start` and the next `end`, or up to the end of the text. */
const between = (text: string, start: string, end: string) => {
  const from = text.indexOf(start);
  // For the text 'a[b]c', '[' and ']' give 'b'; for 'a[b', where the end is missing, `split`
  // leaves the whole rest, 'b'.
  return from < 0 ? '' : (text.slice(from + start.length).split(end)[0] ?? '');
};

/** Splits an alert's text from the HTML link that it may end with. */
export const parseAlertBody = (text: string) => {
  // Without an address both link fields stay empty, although the message is still cut where a link
  // tag opens.
  const hasLink = text.includes('href="');
  return {
    message: text.split(' <a')[0] ?? '',
    linkText: hasLink ? between(text, '">', '</a>') : '',
    redirectUrl: hasLink ? between(text, 'href="', '">') : '',
  };
};

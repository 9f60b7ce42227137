/*
 * Checks the heading and colours chosen for an alert, and the split of its text into message and
 * link.
 */
import { JourneyAlertType } from '@/config/journeyAlerts';
import { getAlertColors, parseAlertBody } from './alertDisplay';

const theme = {
  journeyAlert: {
    red: 'red',
    lightRed: 'lightRed',
    green: 'green',
    lightGreen: 'lightGreen',
    grey: 'grey',
    lightGrey: 'lightGrey',
  },
};

// The third row has the alert's own id 5 among the opened ones, so green turns to grey while the
// heading and `isRecovery` stay.
test.each([
  [JourneyAlertType.SERVICE_DELAY, [], 'delayed', 'red', 'lightRed', false],
  [JourneyAlertType.SERVICE_BACK_ON_TIME, [], 'backOntime', 'green', 'lightGreen', true],
  [JourneyAlertType.SERVICE_BACK_ON_TIME, [5], 'backOntime', 'grey', 'lightGrey', true],
  ['SOMETHING_NEW', [], '', '', '', false],
])('%s, opened before: %j', (alertType, viewed, heading, color, lightColor, isRecovery) => {
  expect(getAlertColors({ id: 5, alertType }, theme, viewed)).toEqual({
    heading: heading && `journeyAlerts.service.heading.${heading}`,
    color,
    lightColor,
    isRecovery,
  });
});

// The last row is cut off inside the link: the address runs to the end and the link text is empty.
test.each([
  ['Trains are late.', 'Trains are late.', '', ''],
  [
    'Trains are late. <a href="https://a.example">More</a>',
    'Trains are late.',
    'More',
    'https://a.example',
  ],
  ['Late <a href="https://a.example', 'Late', '', 'https://a.example'],
])('%s', (text, message, linkText, redirectUrl) => {
  expect(parseAlertBody(text)).toEqual({ message, linkText, redirectUrl });
});

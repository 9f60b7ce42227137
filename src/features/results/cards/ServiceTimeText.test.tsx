/*
 * Checks which times ServiceTimeText prints for each mix of delay and cancellation.
 */
import { render } from '@testing-library/react';
import { AdjustedTime } from '@/model/journeyPlan/AdjustedTime';
import { ServiceTimeText } from './ServiceTimeText';

const onTime = { scheduledTime: '2026-07-01T10:00:00', adjustedTime: '2026-07-01T10:00:00' };
const late = { ...onTime, adjustedTime: '2026-07-01T10:04:00' };

// The text content joins both times without a space, so '10:0010:04' is the timetable's time
// followed by the expected one. A cancelled train shows a single time even when it is late.
test.each([
  ['on time', onTime, false, '10:00'],
  ['cancelled', onTime, true, '10:00'],
  ['late', late, false, '10:0010:04'],
  ['late and cancelled', late, true, '10:04'],
  ['unknown', {}, false, '--:--'],
])('a train that is %s', (_, time, isCancelled, text) => {
  const { container } = render(
    <ServiceTimeText time={new AdjustedTime(time)} isCancelled={isCancelled} />,
  );
  expect(container.textContent).toBe(text);
});

import { ServiceTime } from '@/model/ServiceTime';
import { getAge } from './sentTime';

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-07-01T09:00:00Z') }));

test.each([
  [{ seconds: 20 }, '20 seconds'],
  [{ minutes: 1 }, '1 minute'],
  [{ hours: 1 }, '1 hour'],
  [{ days: 3 }, '3 days'],
  [{ days: 362 }, '1 year'],
  [{ days: 800 }, '2 years'],
])('an alert sent %j ago is %s old', (ago, age) => {
  const datetimeSent = ServiceTime.now().minus(ago).formatISOForAPI();
  expect(getAge({ datetimeSent })).toBe(age);
});

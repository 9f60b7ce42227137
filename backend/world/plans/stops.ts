import type { Station } from '../stations';
import type { Running } from '../timetable/running';
import type { Call, Train } from '../timetable/trains';

export const stopRecord = (
  station: Station,
  times: { scheduled?: string; expected?: string } = {},
  { platform = '', cancelled = false } = {},
) => ({
  id: station.id,
  boardAlight: 'Both',
  pattern: 'Stop',
  platform,
  added: false,
  cancelled,
  station,
  time: {
    id: `${station.crs}-${times.scheduled ?? ''}`,
    scheduledTime: times.scheduled,
    adjustedTime: times.expected,
    confidence: times.scheduled === times.expected ? 'Timetable' : 'Estimate',
    delayed: times.scheduled !== times.expected,
  },
});

/** A train's stop, with the times for boarding or for getting off. */
export const callRecord = (
  train: Train,
  call: Call,
  running: Running,
  end: 'departure' | 'arrival',
) => {
  const { scheduled, expected } = running.timesOf(train, call);
  const other = end === 'departure' ? 'arrival' : 'departure';
  const record = stopRecord(
    call.station,
    { scheduled: scheduled[end] ?? scheduled[other], expected: expected[end] ?? expected[other] },
    { platform: call.platform, cancelled: running.isCancelledAt(train, call) },
  );
  return running.of(train).isHeld ? { ...record, time: { ...record.time, delayed: true } } : record;
};

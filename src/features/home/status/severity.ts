import { RoutesStatus } from '@/config/home';
import type { LondonLine } from './requests';

/** How bad a status is; undefined for one that we don't know. */
export type Severity = 'good' | 'notice' | 'severe';

const {
  GOOD_SERVICE,
  MINOR_DISRUPTION,
  MAJOR_DISRUPTION,
  NO_SERVICE,
  PART_SUSPENDED,
  ENGINEERING_WORK,
  SPECIAL_TIMETABLE,
} = RoutesStatus;

const severities: Readonly<Record<number, Severity>> = {
  [GOOD_SERVICE]: 'good',
  [MINOR_DISRUPTION]: 'notice',
  [ENGINEERING_WORK]: 'notice',
  [SPECIAL_TIMETABLE]: 'notice',
  [MAJOR_DISRUPTION]: 'severe',
  [NO_SERVICE]: 'severe',
  [PART_SUSPENDED]: 'severe',
};

export const getRouteSeverity = (state: number) => severities[state];

const GOOD = 10;
const LEAST_NOTICE = 7;

export const getLineSeverity = (status: number | undefined): Severity | undefined => {
  if (status === undefined || !Number.isInteger(status) || status < 0 || status > GOOD) {
    return undefined;
  }
  return status === GOOD ? 'good' : status < LEAST_NOTICE ? 'severe' : 'notice';
};

const withNumber = ({ statuses = [] }: LondonLine) =>
  statuses.flatMap((one) =>
    typeof one.status === 'number' ? [{ ...one, status: one.status }] : [],
  );

/** The first one among equals; none for a line without numbers. */
export const getWorseStatus = (line: LondonLine) =>
  withNumber(line).reduce<ReturnType<typeof withNumber>[number] | undefined>(
    (worst, one) => (worst && worst.status <= one.status ? worst : one),
    undefined,
  );

export const isDisrupted = (line: LondonLine) =>
  withNumber(line).some(({ status }) => status < GOOD);

import {
  clearMobilityReason,
  clearWheelchairReason,
  convertAssistedBookingFormToProfile,
  convertFragmentsToDate,
  convertProfileToAssistedBookingForm,
  formatDate,
  formatDateTime,
  formatTimeNumber,
  isBookingWithProfile,
} from './conversions';
import type { AccessibilityProfile } from './profile/AccessibilityProfile';

const profile: AccessibilityProfile = {
  title: 'Ms',
  firstNames: 'Ann',
  surname: 'Lee',
  addressLine1: '1 High St',
  town: 'Leeds',
  postCode: 'LS1 1AA',
  reasonForAssistance: ['Elderly', 'Other'],
  pushNotify: true,
  isWheelchairUser: true,
};
const form = convertProfileToAssistedBookingForm(profile);

it('names the passenger as bookings do, and back', () => {
  expect(form.personalDetails).toMatchObject({ firstName: 'Ann', lastName: 'Lee' });
  expect(form.caseDetails).not.toHaveProperty('isWheelchairUser');
  const booked = { ...form, journeyDetails: { pushNotify: false } };
  expect(convertAssistedBookingFormToProfile(booked)).toMatchObject({
    firstNames: 'Ann',
    surname: 'Lee',
    pushNotify: false,
  });
});

it.each<[string, AccessibilityProfile, boolean]>([
  ['the same details', {}, true],
  ['an empty field in place of a missing one', { addressLine2: '' }, true],
  ['another reminder', { pushNotify: null }, true],
  ['another name', { surname: 'Li' }, false],
  ['the reasons in another order', { reasonForAssistance: ['Other', 'Elderly'] }, false],
  ['no reasons', { reasonForAssistance: undefined }, false],
])('knows whether a booking was made with the profile: %s', (_case, change, expected) => {
  expect(isBookingWithProfile({ ...profile, ...change }, form)).toBe(expected);
});

it('keeps the reasons that do not exclude each other', () => {
  const reasons = ['Visually Impaired', 'Permanent Wheelchair User', 'Scooter User'] as const;
  expect(clearWheelchairReason(reasons)).toEqual(['Visually Impaired', 'Scooter User']);
  expect(clearMobilityReason(['Mobility Impaired - no ramp', 'Other'])).toEqual(['Other']);
});

it('writes days and times in London', () => {
  const lateEvening = '2024-07-01T23:30:00Z';
  const patterns = ['dd/MM/yyyy', 'HH', 'mm'];
  expect(patterns.map((one) => formatDateTime(lateEvening, one))).toEqual([
    '02/07/2024',
    '00',
    '30',
  ]);
  expect([formatDateTime('soon', 'HH'), formatDateTime(undefined, 'HH')]).toEqual([
    '--:--',
    '--:--',
  ]);
  expect(['05/03/2024', '22/06/2025', undefined].map(formatDate)).toEqual([
    '5th March 2024',
    '22nd June 2025',
    '',
  ]);
  expect(['7', '12', '', 7].map(formatTimeNumber)).toEqual(['07', '12', '', 7]);
  expect(convertFragmentsToDate('05/03/2024', '09', '05')).toEqual(new Date(2024, 2, 5, 9, 5));
  expect(convertFragmentsToDate('05/03/2024', '09', '')).toBeNull();
});

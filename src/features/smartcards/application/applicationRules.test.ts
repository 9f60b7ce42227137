import { subYears } from 'date-fns';
import { getNowDate, type LondonClockDate } from '@/model/londonTime';
import { findHolderFault } from './applicationRules';

const bornYearsAgo = (years: number) => subYears(getNowDate(), years) as LondonClockDate;
const photo = { name: 'me.jpg', type: 'image/jpeg', uri: 'data:,' };

test.each([
  ['nothing is known', { isOver16: false }, 'checkBirthdate'],
  ['a child of 4', { isOver16: false, dateOfBirth: bornYearsAgo(4), photo }, 'childUnder5'],
  ['a child without a photo', { isOver16: false, dateOfBirth: bornYearsAgo(5) }, 'checkProfilePic'],
  ['a child', { isOver16: false, dateOfBirth: bornYearsAgo(15), photo }, undefined],
  ['16 today', { isOver16: false, dateOfBirth: bornYearsAgo(16) }, undefined],
  ['a ticked box', { isOver16: true, dateOfBirth: bornYearsAgo(4) }, undefined],
])('what the application lacks about the holder: %s', (_who, holder, fault) => {
  expect(findHolderFault(holder)?.text.split('.').at(-1)).toBe(fault);
});

import type { Bulletin } from '@/model/journeyPlan/Journey';
import {
  getBulletinTitle,
  getBulletinType,
  getJpBulletinType,
  shortenBulletin,
} from './bulletinRules';

const letters = (count: number) => 'a'.repeat(count);

test.each([
  ['a text within the limit', `${letters(60)} ${letters(39)}`, `${letters(60)} ${letters(39)}`],
  ['a blank just behind the limit', `${letters(100)} b`, `${letters(100)}...`],
  ['words', `${letters(60)} ${letters(40)}`, `${letters(60)}...`],
  ['one long word', letters(150), letters(100)],
])('shortens %s', (_, text, shortened) => expect(shortenBulletin(text)).toBe(shortened));

test('a bulletin without a title uses the start of its description', () => {
  const description = `<p>${letters(50)} ${letters(20)}</p>`;
  expect(getBulletinTitle({ title: '<b>Delays</b>', description })).toBe('Delays');
  expect(getBulletinTitle({ description })).toBe(`${letters(50)}...`);
  expect(getBulletinTitle({})).toBeNull();
});

test.each<[Bulletin, string, string]>([
  [{ disruption: true, alert: true }, 'disruption', 'alert'],
  [{ category: 'Disruption', severity: 'P1' }, 'information', 'disruption'],
  [{ category: 'Disruption', severity: 'P2', alert: true }, 'alert', 'alert'],
])('%j is of type %s by its flags and %s by its severity', (bulletin, byMarks, byGrading) => {
  expect(getBulletinType(bulletin)).toBe(byMarks);
  expect(getJpBulletinType(bulletin)).toBe(byGrading);
});

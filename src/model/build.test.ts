import { produce } from 'immer';
import {
  assemble,
  construct,
  fields,
  Model,
  resolveAllWith,
  resolveAllWithOptionalValues,
  resolveWith,
} from './build';
import type { ServiceTime } from './ServiceTime';

class Part extends Model {
  readonly name?: string;

  constructor(record?: object) {
    super();
    construct<Part>(this, record, { name: fields.string });
  }
}

class Whole extends Model {
  readonly count: number = 7;
  readonly isOpen?: boolean;
  readonly part: Part | null = null;
  readonly parts: readonly Part[] = [];
  readonly source?: string;
  readonly time?: ServiceTime;

  constructor(record?: object) {
    super();
    construct<Whole>(this, record, {
      count: fields.number,
      isOpen: fields.boolean,
      part: resolveWith(Part),
      parts: resolveAllWith(Part),
      source: 'computed',
      time: fields.serviceTime,
    });
  }
}

it('fills only the listed fields', () => {
  const whole = new Whole({ count: '3', isOpen: 'false', part: { name: 5 }, other: 1 });
  expect(whole).toMatchObject({ count: 3, isOpen: false, part: { name: '5' }, source: 'computed' });
  expect(whole.part).toBeInstanceOf(Part);
  expect(whole).not.toHaveProperty('other');
});

it.each([
  ['nothing', undefined],
  ['an empty record', {}],
  ['nulls', { count: null, part: null, parts: null }],
  ['values of a wrong kind', { part: 'text', parts: {}, time: 'soon' }],
])('keeps the defaults when given %s', (_, record) => {
  const whole = new Whole(record);
  expect(whole).toMatchObject({ count: 7, part: null, parts: [] });
  expect(whole.time).toBeUndefined();
});

it('makes an instance for every item, even a missing one', () => {
  const parts = resolveAllWithOptionalValues(Part)([{ name: 'a' }, null, undefined]);
  expect(parts?.map((part) => part instanceof Part)).toEqual([true, true, true]);
});

it('makes changed copies of the same class and keeps the original', () => {
  const whole = new Whole();
  const changed = produce<Whole>(whole, (copy) => {
    copy.count = 8;
  });
  expect(changed).toBeInstanceOf(Whole);
  expect([whole.count, changed.count]).toEqual([7, 8]);
});

it('replaces links at any depth, but not circular ones', () => {
  const links = { a: { name: 'A', next: { link: 'b' } }, b: { name: 'B', back: { link: 'a' } } };
  expect(assemble({ items: [{ link: 'a' }, { link: 'unknown' }] }, links)).toEqual({
    items: [{ name: 'A', next: { name: 'B', back: { link: 'a' } } }, { link: 'unknown' }],
  });
});

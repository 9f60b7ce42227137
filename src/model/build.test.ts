/*
 * Tests the two steps that turn an answer of the back end into models: `assemble`, which puts
 * linked records in their places, and `construct`, which fills a model from a record by its field
 * specification. `Part` and `Whole` are small models that between them use converters, nested
 * models, defaults and a fixed value.
 */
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
    // This call has to stay in the subclass: field initialisers run once `super()` returns, so
    // defaults such as 7 would overwrite anything the base class had filled in.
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

// A converter that returns undefined leaves the default alone, as happens for a text where a part
// belongs or for an unreadable time.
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

// Keeping a place for missing items leaves the positions in the list unchanged.
it('makes an instance for every item, even a missing one', () => {
  const parts = resolveAllWithOptionalValues(Part)([{ name: 'a' }, null, undefined]);
  expect(parts?.map((part) => part instanceof Part)).toEqual([true, true, true]);
});

it('makes changed copies of the same class and keeps the original', () => {
  const whole = new Whole();
  // Immer copies class instances only if they are marked `immerable`, which `Model` does.
  const changed = produce<Whole>(whole, (copy) => {
    copy.count = 8;
  });
  expect(changed).toBeInstanceOf(Whole);
  expect([whole.count, changed.count]).toEqual([7, 8]);
});

describe.each([
  ['{ link: path }', (link: string) => ({ link })],
  ['its path', (path: string) => path],
  ['its path without the slash', (path: string) => path.slice(1)],
])('a linked record given by %s', (_, to) => {
  it('is put in place at any depth, but not where it leads back to itself', () => {
    const links = {
      '/x/a': { id: '/x/a', name: 'A', next: to('/x/b') },
      '/x/b': { id: '/x/b', name: 'B', back: to('/x/a') },
    };
    // A is filled in, then B inside it; B's link back to A stays a link because A is still open,
    // which ends the recursion. An unknown link is left alone, and `itemId` keeps its text because
    // its name ends in "Id".
    expect(assemble({ items: [to('/x/a'), to('/unknown')], itemId: '/x/a' }, links)).toEqual({
      items: [
        { id: '/x/a', name: 'A', next: { id: '/x/b', name: 'B', back: to('/x/a') } },
        to('/unknown'),
      ],
      itemId: '/x/a',
    });
  });
});

it('takes a text that only looks like the key of a linked record for what it is', () => {
  const links = { '/3': { name: 'Linked' } };
  // A bare "3" has no slash and stays a platform, while the `link` wrapper or the slash marks the
  // other two as keys.
  expect(assemble({ platform: '3', stop: { link: '3' }, next: '/3' }, links)).toEqual({
    platform: '3',
    stop: { name: 'Linked' },
    next: { name: 'Linked' },
  });
});

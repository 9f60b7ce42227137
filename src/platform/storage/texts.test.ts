import { openTexts } from './texts';

afterEach(() => jest.restoreAllMocks());

const use = (name: string) => {
  const texts = openTexts(name);
  texts.set('a', 'first');
  texts.set('a', 'second');
  texts.set('b', '');
  texts.remove('missing');
  const found = ['a', 'b', 'missing'].map(texts.get);
  texts.remove('a');
  return [...found, texts.get('a')];
};

test('texts are kept under their name, where earlier versions of the app put them', () => {
  expect(use('one')).toEqual(['second', '', null, null]);
  expect(localStorage.getItem('one\\b')).toBe('');
  expect(openTexts('one').get('b')).toBe('');
  expect(openTexts('other').get('b')).toBeNull();
});

test('a page without storage remembers while it is open', () => {
  jest.spyOn(window, 'localStorage', 'get').mockImplementation(() => {
    throw new DOMException('Access is denied for this document.', 'SecurityError');
  });
  expect(use('refused')).toEqual(['second', '', null, null]);
});

import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Linking } from 'react-native';
import { HTMLRenderer } from './HTMLRenderer';

const { body } = document;

test.each([['<p></p>'], ['<p> </p>'], ['  '], [undefined], [null]])(
  '%p renders nothing',
  (source) => {
    expect(render(<HTMLRenderer source={source} />).container.innerHTML).toBe('');
  },
);

test.each([
  ['<p></p><p>Text</p>', 'Text'],
  ['one \n  two<br/> three &amp; four', 'one two\nthree & four'],
  ['<b>Bus </b> and<i> boat</i>', 'Bus and boat'],
  ['<ol><li>first</li><li>second</li></ol>', '1.first2.second'],
  ['<blink>strange <x-tag>tags</x-tag></blink>', 'strange tags'],
  ['<p>safe</p><script>alert(1)</script><style>p{}</style>', 'safe'],
  ['a < b', 'a < b'],
])('%p is shown as %p', (source, text) => {
  render(<HTMLRenderer source={source} onLinkPress={() => {}} />);
  expect(body.textContent).toBe(text);
});

test('an address that could run a script is not a link', () => {
  render(<HTMLRenderer source={'<a href=" javascript:alert(1)">press</a>'} />);
  expect(screen.queryByRole('link')).toBeNull();
  expect(body.innerHTML).not.toContain('javascript');
});

test('a link calls onLinkPress', async () => {
  const onLinkPress = jest.fn();
  render(
    <HTMLRenderer
      source='See <a href="https://example.com/a">more</a>'
      onLinkPress={onLinkPress}
    />,
  );
  await userEvent.click(screen.getByRole('link', { name: 'more' }));
  expect(onLinkPress).toHaveBeenCalledWith('https://example.com/a');
});

test('without onLinkPress the customer must agree before a link opens', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  render(<HTMLRenderer source='See <a href="https://example.com/a">more</a>' />);
  await userEvent.click(screen.getByRole('link', { name: 'more' }));
  const agree = await screen.findByRole('button', { name: 'Yes, open' });
  expect(openURL).not.toHaveBeenCalled();
  await userEvent.click(agree);
  await waitFor(() => expect(openURL).toHaveBeenCalledWith('https://example.com/a'));
});

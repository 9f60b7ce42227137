import { render, screen } from '@testing-library/react';
import { Dimensions, Text } from 'react-native';
import { type Edge, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { BulletPoint } from './BulletPoint';
import { ConditionalRender } from './ConditionalRender';
import { formatOrdinals } from './formatOrdinals';
import { KeyValueListItem } from './KeyValueListItem';
import { LabeledValue } from './LabeledValue';
import { LegacyBadge } from './LegacyBadge';
import { SafeAreaViewComponent } from './SafeAreaViewComponent';

test.each<[Edge[] | undefined, string]>([
  [undefined, '1px 4px 2px 3px'],
  [['top'], '1px 8px 8px 8px'],
  [[], '8px 8px 8px 8px'],
])('the frame keeps the edges %p clear', (edges, expected) => {
  render(
    <SafeAreaInsetsContext value={{ top: 1, bottom: 2, left: 3, right: 4 }}>
      <SafeAreaViewComponent edges={edges} testID="frame" style={{ padding: 8 }} />
    </SafeAreaInsetsContext>,
  );
  const { paddingTop, paddingRight, paddingBottom, paddingLeft } = getComputedStyle(
    screen.getByTestId('frame'),
  );
  expect([paddingTop, paddingRight, paddingBottom, paddingLeft].join(' ')).toBe(expected);
});

test.each([
  [0, false],
  ['', false],
  [null, false],
  ['text', true],
  [{}, true],
])('condition %p renders the children: %p', (condition, isRendered) => {
  const { container } = render(<ConditionalRender condition={condition}>shown</ConditionalRender>);
  expect(container.textContent).toBe(isRendered ? 'shown' : '');
});

test('formatOrdinals', () => {
  const numbers = [0, 1, 2, 3, 4, 11, 12, 13, 21, 22, 23, 101, 111];
  expect(numbers.map(formatOrdinals).join(' ')).toBe(
    '0th 1st 2nd 3rd 4th 11th 12th 13th 21st 22nd 23rd 101st 111th',
  );
});

const variant = 'bodyMedium';
const renderValue = () => <Text>£5</Text>;
test.each([
  [{ property: 'Price', propertyVariant: variant, value: '£5' }, 'Price', 'space-between'],
  [{ property: 'Price', renderValue }, '£5', 'space-between'],
  [{ property: 'Price' }, '', 'flex-start'],
  [{ renderValue }, '£5', 'space-between'],
  [{ value: '£5', valueVariant: variant }, '£5', 'flex-end'],
] as const)('row of %p', (props, text, justifyContent) => {
  render(<KeyValueListItem {...props} testID="row" />);
  const row = screen.getByTestId('row');
  expect(row.textContent).toBe(text);
  expect(getComputedStyle(row).justifyContent).toBe(justifyContent);
});

test('the text of a legacy badge is smaller than its fontSize', () => {
  render(<LegacyBadge label="Refunded" size={24} fontSize={16} />);
  expect(getComputedStyle(screen.getByText('Refunded')).fontSize).toBe('12px');
});

test('only a bullet with a link opens one', () => {
  render(
    <>
      <BulletPoint>Plain</BulletPoint>
      <BulletPoint link="https://example.com">More</BulletPoint>
    </>,
  );
  expect(screen.getAllByRole('link')).toEqual([screen.getByRole('link', { name: 'More' })]);
});

test.each([
  ['14 Station Road, Ashford, TN23 1PP', 'row'],
  ['tickets@passenger.example', 'column'],
])('"%s" and its label stand in a %s, so that no word is broken', (value, direction) => {
  jest
    .spyOn(Dimensions, 'get')
    .mockReturnValue({ width: 414, height: 896, scale: 1, fontScale: 1 });
  render(<LabeledValue label="Label" value={value} />);
  const { parentElement } = screen.getByText('Label');
  expect(getComputedStyle(parentElement as Element).flexDirection).toBe(direction);
});

/*
 * Checks the icons as they are rendered to the page: that the names are complete and the drawings
 * distinct, and how colour, size and labels reach the result. The tests find the icon by its test
 * id and read it through one helper, which takes the size from the wrapper and the colour from the
 * svg inside.
 */
import { render, screen } from '@testing-library/react';
import { styled } from '../styled';
import { ThemeContext } from '../ThemeProvider';
import { getTheme } from '../theme';
import { Tick } from './alerts';
import { Car, Earth } from './carbon';
import { Caret } from './controls';
import { type IconName, icons } from './icons';

const light = getTheme('kelvora', 'light');
const dark = getTheme('kelvora', 'dark');

/**
 * Looks the icon up afresh at each call, so call it again after a rerender; an earlier result may
 * hold elements that have been replaced.
 */
const drawn = () => {
  const icon = screen.getByTestId('icon');
  const svg = icon.querySelector('svg');
  const { width, height } = getComputedStyle(icon);
  return { icon, svg, width, height, colour: svg?.getAttribute('color') };
};

test('each of the names has a drawing of its own', () => {
  const names = Object.keys(icons) as IconName[];
  const drawings = names.map((name) => {
    const Icon = icons[name];
    // The ids that React makes for clip paths differ from one render to the next. Left in, they
    // would make two equal drawings look different.
    return render(<Icon />).container.innerHTML.replace(/_r_\w+_/g, '');
  });
  // Change both numbers when an icon is added or removed. A name exported by two modules is merged
  // into one and shows up here as a count too low.
  expect(names).toHaveLength(298);
  expect(new Set(drawings).size).toBe(298);
});

test('an icon follows the theme unless its caller gives a colour', () => {
  const { rerender } = render(<Caret testID="icon" color="" />);
  expect(drawn()).toMatchObject({ colour: light.semantic.icon.secondary, width: '24px' });

  rerender(
    <ThemeContext value={dark}>
      <Caret testID="icon" />
    </ThemeContext>,
  );
  expect(drawn().colour).toBe(dark.semantic.icon.secondary);

  rerender(
    <ThemeContext value={dark}>
      <Caret testID="icon" color="#123456" />
    </ThemeContext>,
  );
  expect(drawn().colour).toBe('#123456');
});

// The car is 27 by 26. A width alone leaves the height at 26, as neither side is worked out from
// the other.
test.each([
  [{ width: 40 }, '40px', '26px'],
  [{ width: 40, height: 30 }, '40px', '30px'],
  [{ width: '55%', height: '60%' }, '55%', '60%'],
  [{ style: { width: 10, height: 12 } }, '10px', '12px'],
] as const)('with %j it is %s by %s', (props, width, height) => {
  render(<Car testID="icon" {...props} />);
  expect(drawn()).toMatchObject({ width, height });
});

test("a derived icon's colour wins, and fixed colours stay", () => {
  const BadCar = styled(Car)(({ theme }) => ({ color: theme.semantic.icon.negative }));
  const { rerender } = render(<BadCar testID="icon" />);
  const [disc, car] = drawn().svg?.querySelectorAll('path') ?? [];
  expect(drawn().colour).toBe(light.semantic.icon.negative);
  expect(disc?.getAttribute('fill')).toBe('currentColor');
  expect(car?.getAttribute('fill')).toBe('#fff');

  rerender(<Earth testID="icon" color="red" />);
  const fills = [...(drawn().svg?.querySelectorAll('path') ?? [])].map((path) =>
    path.getAttribute('fill'),
  );
  expect(new Set(fills)).toEqual(new Set(['#75C043', '#32AE57']));
});

test('it is silent for a screen reader until it has a label', () => {
  // Set before the first render, so that it also catches React's complaint about a native prop
  // that reaches a DOM element.
  const error = jest.spyOn(console, 'error');
  const { rerender } = render(<Tick />);
  expect(screen.queryByRole('img')).toBeNull();

  rerender(<Tick accessibilityLabel="Done" accessible importantForAccessibility="yes" />);
  expect(screen.getByRole('img', { name: 'Done' })).toBeTruthy();
  expect(error).not.toHaveBeenCalled();
});

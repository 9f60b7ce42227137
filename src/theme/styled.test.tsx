/*
 * Renders components made by `styled` and checks what reaches the component inside. The first
 * three tests wrap `Base`, which records its props in `received`, so styles can be compared by
 * identity as well as by value. The last one renders a real View and Pressable and reads the
 * result from the DOM. `received` is shared between tests, so they look only at its latest call.
 */
import { render, screen } from '@testing-library/react';
import { createRef, type ReactNode } from 'react';
import { Pressable, StyleSheet, Text, type TextProps, type View } from 'react-native';
import { AppTenants } from '@/config/tenants';
import { styled } from './styled';
import { ThemeContext } from './ThemeProvider';
import { getTheme } from './theme';

const light = getTheme(AppTenants.KELVORA, 'light');
const dark = getTheme(AppTenants.KELVORA, 'dark');

/** Records the props that the inner component gets. */
const received = jest.fn<void, [TextProps]>();
const Base = (props: TextProps) => {
  received(props);
  return <Text {...props} />;
};
const lastStyle = () => received.mock.lastCall?.[0].style;

const inTheme = (theme: typeof light, children: ReactNode) => (
  <ThemeContext value={theme}>{children}</ThemeContext>
);

test('a style is only computed again for new props or a new theme', () => {
  const style = jest.fn(({ theme, chosen }) => ({
    color: chosen ? theme.colors.link : theme.colors.text,
  }));
  const Title = styled(Base)<{ chosen: boolean }>(style);

  const { rerender } = render(inTheme(light, <Title chosen testID="one" />));
  const first = lastStyle();
  expect(first).toEqual({ color: light.colors.link });

  rerender(inTheme(light, <Title chosen testID="two" />));
  // The style function does not read `testID`, so its earlier result is used again. `toBe` can
  // hold because `joinStyles` returns that result itself, not a new array, when the caller passes
  // no style.
  expect(lastStyle()).toBe(first);
  expect(style).toHaveBeenCalledTimes(1);

  rerender(inTheme(light, <Title chosen={false} testID="two" />));
  expect(lastStyle()).toEqual({ color: light.colors.text });

  // `chosen` is true again, as in the first render, but the theme object differs, so the function
  // has to run a third time.
  rerender(inTheme(dark, <Title chosen testID="two" />));
  expect(lastStyle()).toEqual({ color: dark.colors.link });
  expect(style).toHaveBeenCalledTimes(3);
});

test("the caller's style comes last, around any number of layers", () => {
  const Inner = styled(Base)({ color: 'red', margin: 1, padding: 1 });
  const Outer = styled(Inner)(({ theme }) => ({ margin: theme.margins.xs, padding: 2 }));

  // Outer hands [its own style, { padding: 3 }] to Inner, which puts its own style in front.
  // Flattened from left to right, padding goes 1, 2, 3 and margin goes 1, 5, while the colour is
  // set only once.
  render(<Outer style={{ padding: 3 }} />);

  expect(StyleSheet.flatten(lastStyle())).toEqual({ color: 'red', margin: 5, padding: 3 });
});

test('props made from the theme reach the inner component, those with a "$" do not', () => {
  const Line = styled(Base).attrs<{ $short: boolean }>(({ theme, $short }) => ({
    numberOfLines: $short ? 1 : 3,
    accessibilityLabel: theme.colorSchema,
  }))(({ numberOfLines }) => ({ height: (numberOfLines ?? 0) * 10 }));

  render(<Line $short testID="line" />);

  // `$short` is dropped only after both functions could read it: it makes `numberOfLines` 1, from
  // which the style gets height 1 * 10.
  expect(received).toHaveBeenLastCalledWith({
    testID: 'line',
    numberOfLines: 1,
    accessibilityLabel: 'light',
    style: { height: 10 },
  });
});

test('refs are passed on, unknown props raise no warning, and a pressable can be styled by state', () => {
  const error = jest.spyOn(console, 'error');
  const Row = styled.View<{ isSelected: boolean }>(({ isSelected }) => ({
    opacity: isSelected ? 1 : 0,
  }));
  const Button = styled(Pressable)({ padding: 5 });
  const ref = createRef<View>();

  render(
    <Row ref={ref} isSelected>
      <Button role="button" style={({ pressed }) => ({ margin: pressed ? 1 : 2 })} />
    </Row>,
  );

  expect(ref.current).toBeInstanceOf(HTMLElement);
  const button = screen.getByRole('button');
  expect(getComputedStyle(button).padding).toBe('5px');
  // The caller's style is a function here, so the joined style is one too. It is called with the
  // state, and an unpressed button gets margin 2 beside its own padding of 5.
  expect(button.style.marginTop).toBe('2px');
  expect(error).not.toHaveBeenCalled();
});

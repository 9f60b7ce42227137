import {
  type ComponentPropsWithRef,
  type ElementType,
  type ReactElement,
  type Ref,
  useMemo,
} from 'react';
import {
  type FlatList,
  type FlatListProps,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { latestResults } from './latestResults';
import { useTheme } from './ThemeProvider';
import type { Theme } from './theme';

/*
 * Elements that take their style from the theme:
 *
 *   const Row = styled.View({ flexDirection: 'row' });
 *   const Title = styled(BaseText)<{ chosen: boolean }>(({ theme, chosen }) => ({
 *     color: chosen ? theme.semantic.text.title : theme.semantic.text.primary,
 *   }));
 *   const Body = styled.ScrollView.attrs(({ theme }) => ({
 *     contentContainerStyle: { padding: theme.paddings.md },
 *   }))({ flex: 1 });
 *
 * Every input is handed on to the styled element, which leaves aside what it does not know. Only
 * those whose name begins with "$" stay here: name an input so where the element would mistake it
 * for one of its own, or is a drawing, which passes on everything.
 *
 * The functions depend on nothing but their inputs: a result is used again for the same ones.
 * Animated values belong into the `style` that the caller gives, which comes after the one here.
 */

type AnyInputs = Record<string, unknown>;
type Nothing = Record<never, never>;

type PlainStyle<Style> = Style extends
  | readonly unknown[]
  | ((...inputs: never[]) => unknown)
  | string
  | false
  | null
  | undefined
  ? never
  : Style;
type StyleOf<Inputs> = Inputs extends { style?: infer Style }
  ? [PlainStyle<Style>] extends [never]
    ? TextStyle
    : PlainStyle<Style>
  : TextStyle;

type With<Inputs, Own> = [keyof Own] extends [never] ? Inputs : Omit<Inputs, keyof Own> & Own;
type Given<Inputs, Names> = Omit<Inputs, Names & keyof Inputs> &
  Partial<Pick<Inputs, Names & keyof Inputs>>;
type Themed<Inputs> = Inputs & { theme: Theme };
type StyledElement<Inputs> = (inputs: Inputs) => ReactElement;

/** Takes the style, gives the element. */
type Styler<Inputs> = <Own extends object = Nothing>(
  style: StyleOf<Inputs> | ((inputs: Themed<With<Inputs, Own>>) => StyleOf<Inputs>),
) => StyledElement<With<Inputs, Own>>;

type Factory<Inputs> = Styler<Inputs> & {
  /** Inputs made from the theme and the caller's inputs; they win over the caller's. */
  attrs: <Own extends object = Nothing, Made extends object = Nothing>(
    make: (inputs: Themed<With<Inputs, Own>>) => Made & Partial<Inputs>,
  ) => Styler<Given<With<Inputs, Own>, keyof Made>>;
};

type ListInputs<Item> = FlatListProps<Item> & { ref?: Ref<FlatList<Item>> };
type ListStyler = <Own extends object = Nothing>(
  style: ViewStyle | ((inputs: Themed<With<ListInputs<unknown>, Own>>) => ViewStyle),
) => <Item>(inputs: With<ListInputs<Item>, Own>) => ReactElement;

/** Like the others, but the element keeps the type of its items. */
type ListFactory = ListStyler & {
  attrs: <Own extends object = Nothing>(
    make: (inputs: Themed<With<ListInputs<unknown>, Own>>) => Partial<ListInputs<unknown>>,
  ) => ListStyler;
};

type Calculation = (inputs: unknown) => object;
const isCalculation = (value: unknown): value is Calculation => typeof value === 'function';

/** A pressable element takes its style as a function of its state, too. */
const joinStyles = (own: unknown, callers: unknown) => {
  if (!callers) return own;
  return isCalculation(callers) ? (state: unknown) => [own, callers(state)] : [own, callers];
};

const makeStyler =
  (Base: ElementType, make?: (inputs: AnyInputs) => object) => (style: object | Calculation) => {
    const styleFor = latestResults(
      (inputs) => StyleSheet.create({ one: isCalculation(style) ? style(inputs) : style }).one,
    );
    const made = latestResults((inputs) => make?.(inputs));

    // biome-ignore lint/correctness/noComponentHookFactories: made once, where a module is loaded.
    const Styled = (callers: AnyInputs) => {
      const theme = useTheme();
      const inputs: AnyInputs = { ...callers, ...made({ ...callers, theme }) };
      const own = styleFor({ ...inputs, theme });
      const joined = useMemo(() => joinStyles(own, inputs.style), [own, inputs.style]);
      const passed = Object.entries(inputs).filter(([name]) => !name.startsWith('$'));
      return <Base {...Object.fromEntries(passed)} style={joined} />;
    };
    return Styled;
  };

type StyleAny = {
  (base: typeof FlatList): ListFactory;
  <Base extends ElementType>(base: Base): Factory<ComponentPropsWithRef<Base>>;
};
const styleAny = ((base: ElementType) =>
  Object.assign(makeStyler(base), {
    attrs: (make: (inputs: AnyInputs) => object) => makeStyler(base, make),
  })) as unknown as StyleAny;

/** The elements that most screens are made of have a name here; others are given: `styled(Image)`. */
export const styled = Object.assign(styleAny, {
  Pressable: styleAny(Pressable),
  ScrollView: styleAny(ScrollView),
  Text: styleAny(Text),
  View: styleAny(View),
});

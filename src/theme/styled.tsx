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
import { memoizeByProps } from './memoizeByProps';
import { useTheme } from './ThemeProvider';
import type { Theme } from './theme';

/*
 * Components that take their style from the theme:
 *
 *   const Row = styled.View({ flexDirection: 'row' });
 *   const Title = styled(BaseText)<{ chosen: boolean }>(({ theme, chosen }) => ({
 *     color: chosen ? theme.semantic.text.title : theme.semantic.text.primary,
 *   }));
 *   const Body = styled.ScrollView.attrs(({ theme }) => ({
 *     contentContainerStyle: { padding: theme.paddings.md },
 *   }))({ flex: 1 });
 *
 * All props are passed on to the inner component, except those whose name begins with "$". Use such
 * a name if the inner component would misread the prop, or is an SVG component, which passes on
 * everything.
 *
 * The functions must depend on their props only, as results are used again for the same props. Pass
 * animated values in the `style` prop, which overrides the style given here.
 */

type AnyProps = Record<string, unknown>;
type Nothing = Record<never, never>;

type PlainStyle<Style> = Style extends
  | readonly unknown[]
  | ((...props: never[]) => unknown)
  | string
  | false
  | null
  | undefined
  ? never
  : Style;
type StyleOf<Props> = Props extends { style?: infer Style }
  ? [PlainStyle<Style>] extends [never]
    ? TextStyle
    : PlainStyle<Style>
  : TextStyle;

type With<Props, Own> = [keyof Own] extends [never] ? Props : Omit<Props, keyof Own> & Own;
type Given<Props, Names> = Omit<Props, Names & keyof Props> &
  Partial<Pick<Props, Names & keyof Props>>;
type Themed<Props> = Props & { theme: Theme };
type StyledElement<Props> = (props: Props) => ReactElement;

type Styler<Props> = <Own extends object = Nothing>(
  style: StyleOf<Props> | ((props: Themed<With<Props, Own>>) => StyleOf<Props>),
) => StyledElement<With<Props, Own>>;

type Factory<Props> = Styler<Props> & {
  /** Adds props made from the theme and the caller's props; they override the caller's. */
  attrs: <Own extends object = Nothing, Made extends object = Nothing>(
    make: (props: Themed<With<Props, Own>>) => Made & Partial<Props>,
  ) => Styler<Given<With<Props, Own>, keyof Made>>;
};

type ListProps<Item> = FlatListProps<Item> & { ref?: Ref<FlatList<Item>> };
type ListStyler = <Own extends object = Nothing>(
  style: ViewStyle | ((props: Themed<With<ListProps<unknown>, Own>>) => ViewStyle),
) => <Item>(props: With<ListProps<Item>, Own>) => ReactElement;

/** Like `Factory`, but the list keeps the type of its items. */
type ListFactory = ListStyler & {
  attrs: <Own extends object = Nothing>(
    make: (props: Themed<With<ListProps<unknown>, Own>>) => Partial<ListProps<unknown>>,
  ) => ListStyler;
};

type Calculation = (props: unknown) => object;
const isCalculation = (value: unknown): value is Calculation => typeof value === 'function';

/** A pressable's style may be a function of its state. */
const joinStyles = (own: unknown, callers: unknown) => {
  if (!callers) return own;
  return isCalculation(callers) ? (state: unknown) => [own, callers(state)] : [own, callers];
};

const makeStyler =
  (Base: ElementType, make?: (props: AnyProps) => object) => (style: object | Calculation) => {
    const styleFor = memoizeByProps(
      (props) => StyleSheet.create({ one: isCalculation(style) ? style(props) : style }).one,
    );
    const made = memoizeByProps((props) => make?.(props));

    // biome-ignore lint/correctness/noComponentHookFactories: made once, where a module is loaded.
    const Styled = (callers: AnyProps) => {
      const theme = useTheme();
      const props: AnyProps = { ...callers, ...made({ ...callers, theme }) };
      const own = styleFor({ ...props, theme });
      const joined = useMemo(() => joinStyles(own, props.style), [own, props.style]);
      const passed = Object.entries(props).filter(([name]) => !name.startsWith('$'));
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
    attrs: (make: (props: AnyProps) => object) => makeStyler(base, make),
  })) as unknown as StyleAny;

/** Shortcuts for the most common components; pass others to `styled`, as in `styled(Image)`. */
export const styled = Object.assign(styleAny, {
  Pressable: styleAny(Pressable),
  ScrollView: styleAny(ScrollView),
  Text: styleAny(Text),
  View: styleAny(View),
});

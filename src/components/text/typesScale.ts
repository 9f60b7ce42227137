import type { TextStyle } from 'react-native';

/** The variants of `VariantText`; some are aliases of others. */
export const TypeScaleKey = {
  displayLarge: 'displayLarge',
  displayMedium: 'displayMedium',
  displaySmall: 'displaySmall',
  displayNumberLarge: 'displayNumberLarge',
  displayNumberMedium: 'displayNumberMedium',
  displayNumberSmall: 'displayNumberSmall',
  headerLarge: 'headerLarge',
  headerMedium: 'headerMedium',
  headerSmall: 'headerSmall',
  headerNumberLarge: 'headerNumberLarge',
  headerNumberMedium: 'headerNumberMedium',
  headerNumberSmall: 'headerNumberSmall',
  labelLarge: 'labelLarge',
  labelMedium: 'headerMedium',
  labelSmall: 'headerSmall',
  titleLarge: 'titleLarge',
  titleMedium: 'titleMedium',
  titleSmall: 'headerSmall',
  bodyLarge: 'bodyLarge',
  bodyMedium: 'bodyMedium',
  bodySmall: 'bodySmall',
  linkMedium: 'linkMedium',
} as const;
export type TypeScaleKey = (typeof TypeScaleKey)[keyof typeof TypeScaleKey];

type Typography = Pick<
  TextStyle,
  'fontSize' | 'lineHeight' | 'fontWeight' | 'letterSpacing' | 'textDecorationLine' | 'transform'
>;

const semiBold = { fontWeight: '600', letterSpacing: -0.31 } as const;
const regular = { fontWeight: '400', letterSpacing: -0.31 } as const;
const inPlace = { transform: [{ translateY: 0 }, { translateX: 0 }] };

/** A variant that is missing here looks like plain text. */
export const typesScale: Readonly<Partial<Record<TypeScaleKey, Typography>>> = {
  headerMedium: { ...semiBold, fontSize: 22, lineHeight: 24 },
  headerSmall: { ...semiBold, fontSize: 20, lineHeight: 24 },
  titleLarge: { ...semiBold, ...inPlace, fontSize: 18, lineHeight: 20 },
  titleMedium: { ...semiBold, ...inPlace, fontSize: 16, lineHeight: 20 },
  bodyMedium: { ...regular, ...inPlace, fontSize: 16, lineHeight: 20 },
  linkMedium: {
    ...regular,
    ...inPlace,
    fontSize: 16,
    lineHeight: 20,
    textDecorationLine: 'underline',
  },
};

export const getTypographyToken =
  <Token extends keyof Typography>(token: Token) =>
  (variant: TypeScaleKey): Typography[Token] =>
    typesScale[variant]?.[token];

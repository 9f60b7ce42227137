/** The colour scheme on screen. */
export const ColorSchemas = {
  LIGHT: 'light',
  DARK: 'dark',
} as const;
export type ColorSchemas = (typeof ColorSchemas)[keyof typeof ColorSchemas];

/** What the customer can choose in the settings. */
export const ColorSchemaOptions = {
  LIGHT: 'light',
  DARK: 'dark',
  DEVICE: 'device',
} as const;
export type ColorSchemaOptions = (typeof ColorSchemaOptions)[keyof typeof ColorSchemaOptions];

export const BarStyles = {
  LIGHT: 'light-content',
  DARK: 'dark-content',
} as const;
export type BarStyles = (typeof BarStyles)[keyof typeof BarStyles];

export const CaretButtonVariants = {
  PRIMARY: 'primary',
  SECONDARY: 'secondary',
  TERTIARY: 'tertiary',
} as const;
export type CaretButtonVariants = (typeof CaretButtonVariants)[keyof typeof CaretButtonVariants];

/** From these font scales on, the phone's font counts as large. */
export const SystemFontSizes = {
  LARGE: 1.2,
} as const;

export const BUTTON_HEIGHT = 40;

/** How much higher the Google Pay button is than the others. */
export const NATIVE_GOOGLE_PAY_SPACING = 6;

export const ICON_SIZES = { GENERAL: { WIDTH: 25, HEIGHT: 24 } } as const;

/** Milliseconds. */
export const DATE_TIME_PICKER_ANIMATION_DURATION_IOS = 300;
export const DATE_TIME_PICKER_ANIMATION_DURATION_ANDROID = 50;

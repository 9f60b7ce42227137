import { BrandColourPalette as brand } from '../palettes/BrandColourPalette';

/** Colours and corner radii by meaning. Use these first, whatever the component. */
export const semantic = {
  text: {
    primary: brand.TEXT_PRIMARY,
    secondary: brand.TEXT_SECONDARY,
    brand: brand.TEXT_BRAND,
    disabled: brand.TEXT_DISABLED,
    white: brand.TEXT_WHITE,
    title: brand.TEXT_TITLE,
    infoBold: brand.TEXT_INFO_BOLD,
    positive: brand.TEXT_POSITIVE,
    positiveBold: brand.TEXT_POSITIVE_BOLD,
    negative: brand.TEXT_NEGATIVE,
    negativeBold: brand.TEXT_NEGATIVE_BOLD,
    notice: brand.TEXT_NOTICE,
    noticeBold: brand.TEXT_NOTICE_BOLD,
  },
  icon: {
    primary: brand.ICON_PRIMARY,
    secondary: brand.ICON_SECONDARY,
    disabled: brand.ICON_DISABLED,
    positive: brand.ICON_POSITIVE,
    negative: brand.ICON_NEGATIVE,
    notice: brand.ICON_NOTICE,
    violet: brand.ICON_VIOLET,
    white: brand.ICON_WHITE,
    black: brand.ICON_BLACK,
  },
  background: {
    primary: brand.BG_PRIMARY,
    secondary: brand.BG_SECONDARY,
    brand: brand.BG_BRAND,
    disabled: brand.BG_DISABLED,
    component: brand.BG_COMPONENT,
    app: brand.BG_APP,
    badge: {
      info: brand.BG_BADGE_INFO,
      positive: brand.BG_BADGE_POSITIVE,
      negative: brand.BG_BADGE_NEGATIVE,
      notice: brand.BG_BADGE_NOTICE,
      cheap: brand.BG_BADGE_CHEAP,
      class: {
        first: brand.BG_BADGE_CLASS_1ST,
        standard: brand.BG_BADGE_CLASS_STD,
      },
    },
    picker: {
      primary: brand.BG_PICKER_PRIMARY,
    },
    textField: {
      primary: brand.BG_TEXT_FIELD_PRIMARY,
    },
    banner: {
      info: brand.BG_BANNER_INFO,
      infoTransparent: brand.BG_BANNER_INFO,
      positive: brand.BG_BANNER_POSITIVE,
      negative: brand.BG_BANNER_NEGATIVE,
      notice: brand.BG_BANNER_NOTICE,
      oyster: brand.BG_BANNER_OYSTER,
    },
  },
  border: {
    primary: brand.BORDER_PRIMARY,
    secondary: brand.BORDER_SECONDARY,
  },
  line: {
    primary: brand.LINE_PRIMARY,
    positive: brand.LINE_POSITIVE,
  },
  radius: {
    xxs: 4,
    xs: 4,
    s: 6,
    m: 8,
    l: 10,
    pill: '100%',
  },
};

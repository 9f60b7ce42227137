import { BrandColourPalette as brand } from '../palettes/BrandColourPalette';
import { GlobalColourPalette as fixed } from '../palettes/GlobalColourPalette';

/** The components that all features use. */
export const components = {
  badge: {
    successBackground: fixed.GREEN_7,
    successFontColor: fixed.GREEN_2,
    defaultBackground: fixed.GREY_2,
    defaultFontColor: fixed.GREY_6_5,
    errorBackground: fixed.RED_1,
    errorFontColor: fixed.RED_5,
    infoBackground: fixed.BLUE_5_6,
    infoFontColor: fixed.BLUE_2_5,
  },
  colors: {
    appBackground: fixed.WHITE,
    panelBackground: fixed.WHITE,
    white: fixed.WHITE,
    text: fixed.GREY_10,
    black: fixed.GREY_10,
    textTitle: fixed.GREY_6,
    textSubtitle: fixed.GREY_5,
    actionText: brand.PRIMARY,
    link: brand.PRIMARY,
    icon: brand.PRIMARY,
    primary: brand.PRIMARY,
    borderColor: fixed.GREY_1,
    panelBorder: fixed.GREY_1,
    warning: fixed.RED_5,
    blurGrey: `${fixed.GREY_3}CC`,
    lightBlurGrey: `${fixed.GREY_3}66`,
  },
  background: {
    light: fixed.WHITE,
    dark: fixed.GREY_0,
    transparent: fixed.TRANSPARENT,
  },
  border: {
    general: {
      secondary: fixed.GREY_2,
    },
  },
  buttons: {
    primary: {
      textColor: fixed.WHITE,
    },
    outlined: {
      backgroundColor: fixed.TRANSPARENT,
      backgroundColorDisabled: fixed.TRANSPARENT,
      backgroundColorPressed: fixed.TRANSPARENT_DARK_1,
      borderColor: fixed.GREY_2,
      borderColorDisabled: fixed.GREY_1,
      textColor: fixed.GREY_5,
      textColorDisabled: fixed.GREY_5,
    },
    transparent: {
      backgroundColor: fixed.TRANSPARENT,
      backgroundColorDisabled: fixed.TRANSPARENT,
      backgroundColorPressed: fixed.TRANSPARENT_DARK_2,
      textColor: fixed.GREY_8,
      textColorDisabled: fixed.GREY_8,
    },
    informationButton: {
      titleColor: brand.PRIMARY,
    },
  },
  modals: {
    blackTransparent85: `${fixed.GREY_10}D9`,
  },
  forms: {
    background: fixed.WHITE,
    buttons: {
      option: brand.PRIMARY,
    },
    input: {
      background: fixed.WHITE,
      placeholder: fixed.GREY_5,
      text: fixed.GREY_10,
      warning: fixed.RED_5,
    },
    groupedCheckboxes: {
      tickIconColor: brand.PRIMARY,
      border: {
        checked: fixed.GREY_10,
        unchecked: fixed.GREY_5,
        disabled: fixed.GREY_2,
        error: brand.TEXT_NEGATIVE,
      },
    },
    filePicker: {
      selectedFileDelete: {
        backgroundColor: brand.BG_PICKER_PRIMARY,
        borderColor: brand.BORDER_PRIMARY,
      },
    },
  },
  messagesScreen: {
    item: {
      default: {
        textColor: fixed.GREY_6,
      },
      info: {
        backgroundColor: brand.BG_BANNER_INFO,
        textColor: fixed.GREY_6,
      },
      infoTransparent: {
        backgroundColor: brand.BG_BANNER_INFO,
        textColor: fixed.GREY_6,
      },
      notice: {
        textColor: brand.TEXT_NOTICE_BOLD,
      },
      negative: {
        textColor: brand.TEXT_NEGATIVE_BOLD,
      },
      positive: {
        textColor: brand.TEXT_POSITIVE_BOLD,
      },
    },
    modal: {
      backIconColor: fixed.GREY_5,
    },
  },
  stationsAutocomplete: {
    searchInput: {
      textColor: fixed.GREY_6,
    },
  },
};

/*
 * Lists, section by section, only the values that differ in the dark scheme, using the same
 * section names as `defaultTheme`. Entries from `fixed` are the same for every tenant, while those
 * from `brand` stand for a tenant's colour. The two blur colours append an opacity to a grey, CC
 * being 204/255 or 80% and 66 being 102/255 or 40%, which works only while that grey is a
 * six-digit hex colour. `applyColourPalette` copies everything under `shadow` unchanged, so that
 * section needs finished colours, not brand names. `satisfies` checks the shape against
 * `ThemeOverlay` yet keeps the exact type of each entry.
 */
import { ColorSchemas } from '@/config/appearance';
import { BrandColourPalette as brand } from './palettes/BrandColourPalette';
import { GlobalColourPalette as fixed } from './palettes/GlobalColourPalette';
import type { ThemeOverlay } from './theme';

/**
 * What the dark scheme changes in the default theme. Brand colours change through the dark palettes
 * instead.
 */
export const defaultDarkTheme = {
  colorSchema: ColorSchemas.DARK,
  colors: {
    appBackground: fixed.GREY_9,
    text: fixed.WHITE,
    textTitle: fixed.WHITE,
    textSubtitle: fixed.GREY_4,
    icon: fixed.GREY_4,
    actionText: brand.PRIMARY,
    borderColor: fixed.GREY_7,
    panelBackground: fixed.GREY_8,
    panelBorder: fixed.GREY_6,
    blurGrey: `${fixed.GREY_8}CC`,
    lightBlurGrey: `${fixed.GREY_8}66`,
    warning: fixed.RED_1,
  },
  background: {
    light: fixed.GREY_8,
    dark: fixed.GREY_9,
  },
  border: {
    general: {
      secondary: fixed.GREY_5,
    },
  },
  buttons: {
    primary: {
      textColor: fixed.WHITE,
    },
    outlined: {
      backgroundColorPressed: fixed.TRANSPARENT_LIGHT,
      textColor: fixed.GREY_2,
      borderColor: fixed.GREY_2,
    },
    transparent: {
      textColor: fixed.GREY_1,
    },
    informationButton: {
      titleColor: brand.PRIMARY,
    },
  },
  badge: {
    successBackground: fixed.GREEN_7,
    successFontColor: fixed.GREEN_1,
    defaultBackground: fixed.GREY_2,
    defaultFontColor: fixed.GREY_6_5,
    errorBackground: fixed.RED_1,
    errorFontColor: fixed.RED_5,
    infoBackground: fixed.BLUE_5_6,
    infoFontColor: fixed.BLUE_2_5,
  },
  googlePay: {
    outlineColor: '#3c4043',
  },
  shadow: {
    shadowColor: '#474747',
    shadowOffset: {
      width: 1,
      height: 1,
    },
    shadowOpacity: 0.3,
    shadowRadius: 3,
    elevation: 2,
  },
  menuScreen: {
    itemBorder: fixed.GREY_14,
    accountSectionColor: fixed.DEEP_BLUE_6,
    delayRepaySectionColor: fixed.GREEN_9,
    accessibilitySectionColor: fixed.PURPLE_5,
    supportSectionColor: fixed.ORANGE_15,
  },
  planScreen: {
    text: {
      color: fixed.WHITE,
    },
    railcardColor: {
      default: fixed.WHITE,
    },
    results: {
      modalOverlay: fixed.GREY_7,
      separatorColor: fixed.GREY_7,
      serviceBackgroundDisabled: fixed.GREY_8,
    },
    payment: {
      payPalColor: fixed.PAYPAL_COLOR,
    },
  },
  moreInfoScreen: {
    stationName: fixed.GREY_0,
  },
  digitalRailCards: {
    blockedState: fixed.RED_5,
    expiredState: fixed.ORANGE_5,
    blocked: fixed.GREY_7,
    expired: fixed.GREY_5,
  },
  forceUpdateScreen: {
    title: fixed.WHITE,
    warningTextColor: fixed.GREY_4,
  },
  assistedTravel: {
    mainTextColor: fixed.WHITE,
    warning: {
      textColor: fixed.WHITE,
      backgroundColor: fixed.GREY_6,
    },
  },
  passengerAssist: {
    error: {
      backgroundColor: fixed.RED_7,
      iconColor: fixed.WHITE,
      textColor: fixed.WHITE,
    },
    info: {
      backgroundColor: fixed.GREY_6,
      iconColor: brand.PRIMARY,
    },
  },
  faultReporting: {
    mainTextColor: fixed.WHITE,
    lightTextColor: fixed.GREY_4,
  },
  journeyAlert: {
    lightGrey: fixed.GREY_0,
    grey: fixed.GREY_8,
  },
  liveDeparturesArrivals: {
    serviceSeverity: {
      default: {
        color: fixed.WHITE,
      },
      normal: {
        color: fixed.GREEN_2,
      },
      minor: {
        color: fixed.ORANGE_5,
      },
      major: {
        color: fixed.RED_8,
      },
    },
  },
  refunds: {
    infoFontColor: fixed.GREY_3,
  },
  forms: {
    background: fixed.GREY_9,
    input: {
      background: fixed.GREY_9,
      placeholder: fixed.GREY_5,
      text: fixed.WHITE,
      warning: fixed.RED_5,
    },
    buttons: {
      option: brand.PRIMARY,
    },
    groupedCheckboxes: {
      tickIconColor: brand.PRIMARY,
      border: {
        checked: fixed.GREY_2,
        unchecked: fixed.GREY_5,
        disabled: fixed.GREY_7,
      },
    },
  },
  stationScreen: {
    text: {
      color: fixed.WHITE,
    },
  },
  stationsAutocomplete: {
    searchInput: {
      textColor: fixed.GREY_4,
    },
  },
  messagesScreen: {
    item: {
      default: {
        textColor: fixed.GREY_3,
      },
      info: {
        backgroundColor: fixed.ORANGE_1,
        textColor: fixed.BROWN_2,
      },
      infoTransparent: {
        backgroundColor: fixed.GREY_7,
        textColor: fixed.WHITE,
      },
    },
    modal: {
      backIconColor: fixed.GREY_5,
    },
  },
  ticketsScreen: {
    headerTitle: fixed.GREY_2,
    vexoSmartcardCTA: {
      color: fixed.WHITE,
    },
    errorLoading: {
      backgroundColor: fixed.GREY_8,
      color: fixed.WHITE,
    },
    product: {
      cancelledBackgroundColor: fixed.GREY_8,
      textFlexiCta: fixed.WHITE,
      textLighterColor: fixed.GREY_4,
    },
  },
  commonJourneys: {
    subText: {
      color: fixed.GREY_4,
    },
    detailsScreen: {
      bulletin: {
        item: {
          information: {
            borderColor: fixed.GREY_3,
            backgroundColor: fixed.GREY_7,
            textColor: fixed.WHITE,
            iconColor: fixed.WHITE,
            caretColor: fixed.WHITE,
          },
          disruption: {
            borderColor: fixed.RED_7,
            backgroundColor: fixed.RED_7,
            textColor: fixed.WHITE,
            iconColor: fixed.WHITE,
            caretColor: fixed.WHITE,
          },
          alert: {
            borderColor: fixed.ORANGE_3,
            backgroundColor: fixed.ORANGE_7,
            textColor: fixed.ORANGE_1,
            iconColor: fixed.ORANGE_1,
            caretColor: fixed.WHITE,
          },
        },
      },
    },
  },
  bestFareFinder: {
    duration: fixed.WHITE,
  },
} satisfies ThemeOverlay;

/**
 * The same object as the named export, so both ways of importing it share one set of values.
 */
export default defaultDarkTheme;

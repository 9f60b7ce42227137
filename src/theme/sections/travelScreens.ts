import { BrandColourPalette as brand } from '../palettes/BrandColourPalette';
import { GlobalColourPalette as fixed } from '../palettes/GlobalColourPalette';

/** Planning and following journeys, and getting help. */
export const travelScreens = {
  planScreen: {
    text: {
      color: fixed.GREY_6,
    },
    railcardColor: {
      default: fixed.RAILCARD_COLOR_DEFAULT,
      sixteen_twenty_five: fixed.RAILCARD_COLOR_SIXTEEN_TWENTY_FIVE,
      senior: fixed.RAILCARD_COLOR_SENIOR,
      two_together: fixed.RAILCARD_COLOR_TWO_TOGETHER,
      disabled_person: fixed.RAILCARD_COLOR_DISABLED_PERSON,
      twenty_six_thirty: fixed.RAILCARD_COLOR_TWENTY_SIX_THIRTY,
      family_friends: fixed.RAILCARD_COLOR_FAMILY_FRIENDS,
      network: fixed.RAILCARD_COLOR_NETWORK,
      veterans: fixed.RAILCARD_COLOR_VETERANS,
      jobcenter: fixed.RAILCARD_COLOR_JOBCENTER,
      multi: fixed.RAILCARD_COLOR_MULTI,
    },
    results: {
      accessibilityColor: fixed.PURPLE_1,
      modalOverlay: fixed.GREY_4,
      modalOverlayTransparent: `${fixed.GREY_4}70`,
      serviceBackgroundDisabled: fixed.GREY_1,
      separatorColor: fixed.GREY_2,
      firstClassBadgeColor: fixed.LIGHT_PURPLE_1,
      classBadgeColor: fixed.GREY_5,
    },
    payment: {
      payPalColor: fixed.PAYPAL_COLOR,
    },
  },
  stationScreen: {
    text: {
      color: fixed.GREY_10,
    },
  },
  liveDeparturesArrivals: {
    inactive: fixed.GREY_4,
    delayed: fixed.RED_5,
    serviceSeverity: {
      default: {
        color: fixed.GREY_6,
      },
      normal: {
        color: fixed.GREEN_3,
      },
      minor: {
        color: fixed.ORANGE_10,
      },
      major: {
        color: fixed.RED_8,
      },
    },
  },
  commonJourneys: {
    subText: {
      color: fixed.GREY_5,
    },
    serviceSeverity: {
      major: {
        color: brand.TEXT_NEGATIVE_BOLD,
      },
    },
    detailsScreen: {
      bulletin: {
        item: {
          information: {
            borderColor: fixed.GREY_3,
            backgroundColor: fixed.GREY_0,
            textColor: fixed.GREY_10,
            iconColor: fixed.GREY_6,
            caretColor: fixed.GREY_6,
          },
          disruption: {
            borderColor: fixed.RED_2,
            backgroundColor: fixed.RED_1,
            textColor: fixed.RED_7,
            iconColor: fixed.RED_7,
            caretColor: fixed.RED_7,
          },
          alert: {
            borderColor: fixed.ORANGE_3,
            backgroundColor: fixed.ORANGE_1,
            textColor: fixed.ORANGE_7,
            iconColor: fixed.ORANGE_7,
            caretColor: fixed.ORANGE_7,
          },
        },
      },
    },
  },
  journeyAlert: {
    lightRed: fixed.RED_1,
    red: fixed.RED_9,
    lightGreen: fixed.GREEN_4,
    green: fixed.GREEN_2,
    lightGrey: fixed.GREY_0,
    grey: fixed.GREY_6,
  },
  moreInfoScreen: {
    stationName: fixed.GREY_6,
  },
  bestFareFinder: {
    duration: fixed.GREY_10,
  },
  assistedTravel: {
    brandTextColor: brand.PRIMARY,
    mainTextColor: fixed.GREY_10,
    warning: {
      backgroundColor: fixed.YELLOW_0,
      textColor: fixed.YELLOW_6,
    },
  },
  passengerAssist: {
    error: {
      backgroundColor: fixed.RED_1,
      iconColor: fixed.RED_5,
      textColor: fixed.RED_5,
    },
    info: {
      backgroundColor: fixed.GREY_0,
      iconColor: brand.PRIMARY,
    },
  },
  disabilityCardSchemesScreen: {
    priority: {
      backgroundColor: fixed.DISABILITY_CARD_SCHEME_PRIORITY_BG,
    },
    jam: {
      backgroundColor: fixed.DISABILITY_CARD_SCHEME_JAM_BG,
    },
    sunflower: {
      backgroundColor: fixed.DISABILITY_CARD_SCHEME_SUNFLOWER_BG,
    },
  },
};

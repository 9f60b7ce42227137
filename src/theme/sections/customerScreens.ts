import { BrandColourPalette as brand } from '../palettes/BrandColourPalette';
import { GlobalColourPalette as fixed } from '../palettes/GlobalColourPalette';

/** Tickets, cards, claims and settings. */
export const customerScreens = {
  menuScreen: {
    itemMinHeight: 55,
    itemIconSectionWidth: 52,
    itemSideTextSectionWidth: 30,
    itemSideTextFontSize: 16,
    itemCaretSectionWidth: 20,
    itemCaretSize: 16,
    itemBorder: fixed.GREY_1,
    iconFaultColor: fixed.RED_5,
    accountSectionColor: fixed.DEEP_BLUE_2,
    accountSectionTitleBGColor: fixed.PURPLE_0,
    delayRepaySectionColor: fixed.GREEN_10,
    delayRepaySectionTitleBGColor: fixed.GREEN_0,
    accessibilitySectionColor: fixed.PURPLE_4,
    accessibilitySectionTitleBGColor: fixed.PURPLE_0,
    supportSectionColor: fixed.ORANGE_14,
    supportSectionTitleBGColor: fixed.ORANGE_0,
  },
  tickets: {
    couponBackground: fixed.BLUE_9,
    couponBackgroundStage: fixed.RED_2,
    eTicketBackground: fixed.YELLOW_8,
    couponBackgroundDelayRepay: fixed.GREY_2,
    couponScreenBackground: fixed.GREY_0,
    addToWalletButtonColor: fixed.GREY_9_5,
    drcLogo: fixed.ORANGE_16,
    subTitle: fixed.GREY_11_5,
    passesRemainingBG: brand.PRIMARY_ALPHA_20,
    passesRemainingText: brand.PRIMARY,
    noPassesRemainingBG: fixed.RED_0,
    noPassesRemainingText: fixed.RED_5,
    widgetItemBlue: brand.PRIMARY,
  },
  ticketsScreen: {
    headerTitle: fixed.GREY_6,
    vexoSmartcardCTA: {
      color: brand.TEXT_PRIMARY,
    },
    errorLoading: {
      backgroundColor: fixed.GREY_1,
      color: fixed.GREY_10,
    },
    product: {
      cancelledBackgroundColor: fixed.GREY_1,
      textFlexiCta: brand.TEXT_PRIMARY,
      textLighterColor: fixed.GREY_5,
      vexoColor: brand.TEXT_PRIMARY,
    },
  },
  digitalRailCards: {
    blockedState: fixed.RED_5,
    expiredState: fixed.ORANGE_5,
    blocked: fixed.GREY_8,
    expired: fixed.GREY_5,
  },
  refunds: {
    infoFontColor: fixed.GREY_5,
  },
  nativeDRScreen: {
    form: {
      deleteIcon: brand.ICON_SECONDARY,
      caretIcon: brand.ICON_SECONDARY,
    },
  },
  faultReporting: {
    mainTextColor: fixed.GREY_10,
    lightTextColor: fixed.GREY_5,
  },
  googlePay: {
    outlineColor: fixed.GREY_7_5,
  },
  forceUpdateScreen: {
    title: fixed.GREY_10,
    warningTextColor: fixed.GREY_4,
  },
};

import { useState } from 'react';
import { ImageBackground, type ImageBackgroundProps, View, type ViewProps } from 'react-native';
import { type PictureProps, ThemeImage } from '../ThemeImage';
import { toPicture } from './toPicture';

/* The files are larger than shown, to look sharp on every screen, so always pass a size. */

export const BadInternet = toPicture(
  require('./light/bad_internet.png'),
  require('./dark/bad_internet.png'),
);

export const WelcomeClaim = toPicture(
  require('./light/welcome-claim.png'),
  require('./dark/welcome-claim.png'),
);
export const WelcomeDashboard = toPicture(
  require('./light/welcome-dashboard.png'),
  require('./dark/welcome-dashboard.png'),
);
export const WelcomeDigitalRailcard = toPicture(
  require('./light/welcome-digital-railcard.png'),
  require('./dark/welcome-digital-railcard.png'),
);
export const WelcomeTickets = toPicture(
  require('./light/welcome-tickets.png'),
  require('./dark/welcome-tickets.png'),
);

export const WheelchairDimensionsSide = toPicture(
  require('./light/wheelchair-dimensions-side.png'),
  require('./dark/wheelchair-dimensions-side.png'),
);
export const WheelchairDimensionsFront = toPicture(
  require('./light/wheelchair-dimensions-front.png'),
  require('./dark/wheelchair-dimensions-front.png'),
);
export const ScooterDimensionsSide = toPicture(
  require('./light/scooter-dimensions-side.png'),
  require('./dark/scooter-dimensions-side.png'),
);
export const ScooterDimensionsFront = toPicture(
  require('./light/scooter-dimensions-front.png'),
  require('./dark/scooter-dimensions-front.png'),
);

export const VexoSmartcard = toPicture(
  require('./light/vexo-smartcard.png'),
  require('./dark/vexo-smartcard.png'),
);
export const VexoSmartcardGateTap = toPicture(
  require('./light/vexo-smartcard-gate-tap.png'),
  require('./dark/vexo-smartcard-gate-tap.png'),
);
export const VexoSmartcardPhone = toPicture(require('./light/vexo-smartcard-phone.png'));

const Register = toPicture(require('./light/vexo-graphic-register.png'));
/** Keeps its space when the image cannot be loaded. */
export const VexoRegister = (props: PictureProps) => {
  const [isMissing, setIsMissing] = useState(false);
  return isMissing ? (
    <View {...(props as ViewProps)} />
  ) : (
    <Register {...props} onError={() => setIsMissing(true)} />
  );
};

export const ScanningCardAndroid = toPicture(require('./light/scanning-card-android.png'));
export const ScanningCardIOS = toPicture(require('./light/scanning-card-ios.png'));
export const ScanningLoadingPhoneAndroid = toPicture(
  require('./light/scanning-loading-phone-android.png'),
  require('./dark/scanning-loading-phone-android.png'),
);
export const ScanningLoadingPhoneIOS = toPicture(
  require('./light/scanning-loading-phone-ios.png'),
  require('./dark/scanning-loading-phone-ios.png'),
);
export const ScanningViewingPhoneAndroid = toPicture(
  require('./light/scanning-viewing-phone-android.png'),
  require('./dark/scanning-viewing-phone-android.png'),
);
/** Looks the same whether products are loading or not. */
export const ScanningViewingPhoneIOS = toPicture(
  require('./light/scanning-loading-phone-ios.png'),
  require('./dark/scanning-loading-phone-ios.png'),
);

export const LogoAmex = toPicture(require('./light/logo_amex.png'));
export const LogoApplePay = toPicture(
  require('./light/logo_apple_pay.png'),
  require('./dark/logo_apple_pay.png'),
);
export const LogoGooglePay = toPicture(
  require('./light/logo_google_pay.png'),
  require('./dark/logo_google_pay.png'),
);
export const GoogleWallet = toPicture(require('./light/google-wallet.png'));
export const LogoMaestro = toPicture(require('./light/logo_maestro.png'));
export const LogoMastercard = toPicture(require('./light/logo_master.png'));
/** The accepted card brands in a row. */
export const PaymentCards = toPicture(require('./light/payment-cards.png'));
export const PayPal = toPicture(require('./light/paypal.png'));

export const LogoPayPal = toPicture(require('./light/logo_paypal.png'));
export const LogoVisa = toPicture(require('./light/logo_visa.png'));

export const Eticket = toPicture(require('./light/e_ticket.png'));
export const OysterCardImage = toPicture(require('./light/oyster-card.png'));
export const OysterContactless = toPicture(require('./light/oyster_contactless.png'));
export const OysterContactlessSeason = toPicture(require('./light/oyster_card_season.png'));
export const PaperTicket = toPicture(require('./light/paper_ticket.png'));
export const SmartcardOther = toPicture(require('./light/other_smartcard.png'));

const QorbPicture = toPicture(require('./light/qorb.png'));
/** Renders nothing when the image cannot be loaded. */
export const Qorb = (props: PictureProps) => {
  const [isMissing, setIsMissing] = useState(false);
  return isMissing ? null : <QorbPicture {...props} onError={() => setIsMissing(true)} />;
};

export const NoQorbCoupons = toPicture(require('./light/no_qorb_coupons.png'));

export const JAMSchemeLogo = toPicture(require('./light/jam-scheme-logo.png'));
export const PriorityCard = toPicture(require('./light/priority-card.png'));
export const PriorityCardLogo = toPicture(require('./light/priority-card-logo.png'));
export const SunflowerSchemeLogo = toPicture(require('./light/sunflower-scheme-logo.png'));

export const TransportPolice = toPicture(require('./light/transport-police.png'));
export const XLogo = toPicture(require('./light/x_logo.png'));

export const CoachNumberInside = toPicture(require('./light/coach-number-inside.png'));
export const CoachNumberInsideAlt = toPicture(require('./light/coach-number-inside-alt.png'));
export const CoachNumberOutside = toPicture(require('./light/coach-number-outside.png'));
export const CoachNumberOutsideAlt = toPicture(require('./light/coach-number-outside-alt.png'));

const sandTimers = [
  require('./light/sand_timer_1.png'),
  require('./light/sand_timer_2.png'),
  require('./light/sand_timer_3.png'),
  require('./light/sand_timer_4.png'),
];
/** The longer the delay, the fuller the timer. */
export const SandTimer = ({ timerVersion, ...rest }: PictureProps & { timerVersion: number }) => (
  <ThemeImage {...rest} lightUri={sandTimers[timerVersion]} darkUri={sandTimers[timerVersion]} />
);

export const Railcard1617Background = toPicture(require('./light/railcard_16_17_bg.png'));

/** A background for its children; the same in both colour schemes. */
export const DRCWidgetBg = (props: Omit<ImageBackgroundProps, 'source'>) => (
  <ImageBackground {...props} source={require('./light/drc_widget_bg.jpg')} />
);

export const PassportCard = toPicture(require('./light/passport-card.png'));
export const DrivingCard = toPicture(require('./light/driving-card.png'));
export const IdCard = toPicture(require('./light/id-card.png'));
/** Lies over a colour where a portrait is missing. */
export const PhotoMask = toPicture(require('./light/photo_mask.png'));

export const PhotocardExample = toPicture(require('./light/photocard_example.png'));
export const ETicketExample = toPicture(require('./light/eticket_example.png'));
export const PaperTicketNumberExample = toPicture(
  require('./light/paper_ticket_number_example.png'),
);
export const QorbExample = toPicture(require('./light/qorb_example.png'));
export const TicketPaperDailyExample = toPicture(
  require('./light/ticket_paper_daily_example.png'),
  require('./dark/ticket_paper_daily_example.png'),
);

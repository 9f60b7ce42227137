/*
 * Shows the outcome of a version check below a logo that fades in. The error code chooses between
 * two forms: under maintenance there is neither title nor button and a single general text,
 * otherwise the messages of the check are listed above a button to the store. The component never
 * hides itself, so `skip` has to make the caller remove it. The entrance is prepared in a hook
 * whose two styles go to the upper and the lower half.
 */
import { useEffect, useRef } from 'react';
import { Animated, ScrollView } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AlignCenterBlock } from '@/components/layout/AlignCenterBlock';
import { FlexBlock } from '@/components/layout/FlexBlock';
import { Spacer } from '@/components/layout/Spacer';
import { BaseText } from '@/components/text/BaseText';
import { AppVersioningErrorCodes } from '@/config/apiErrors';
import { StoreLinks } from '@/config/appStore';
import { Config } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useNativeDriver } from '@/platform/animation';
import { isIOS } from '@/platform/system';
import { openUrl } from '@/services/links';
import { Logo } from '@/theme/Logo';
import { styled } from '@/theme/styled';
import type { AppValidationInfo } from './useAppVersioning';

type ForceUpdateProps = {
  appValidationInfo: AppValidationInfo;
  /** Called by the Skip button, which only optional updates have. */
  skip: () => void;
  styles?: { borderRadius?: number; backgroundColor?: string };
  /**
   * How long to wait before showing the content, in milliseconds, if it is inside something that
   * slides in.
   */
  timeForModalEntered?: number;
};

const openStore = () =>
  openUrl(
    isIOS()
      ? `${StoreLinks.IOS}id${Config.AppleAppId}`
      : `${StoreLinks.ANDROID}${Config.PlayMarketURL}`,
  );

/**
 * Gives styles that hold animated values, so the movement needs no further renders. Before the
 * delay has passed, logo and content are fully transparent, and the content sits 100 below its
 * final place.
 */
const useEntrance = (delay: number) => {
  // The ref keeps the values of the first render. New ones on a later render would make the
  // content transparent again, as the effect would not be animating those on screen.
  const { current: values } = useRef({
    logoScale: new Animated.Value(1),
    logoLift: new Animated.Value(0),
    logoOpacity: new Animated.Value(0),
    contentLift: new Animated.Value(100),
    contentOpacity: new Animated.Value(0),
  });

  useEffect(() => {
    const move = (value: Animated.Value, toValue: number, duration: number) =>
      Animated.timing(value, { toValue, duration, useNativeDriver });
    // With a delay of 600 ms, the logo starts to fade in at 600 and is opaque at 1600. The content
    // starts at 800, is in place at 1100 and opaque at 1300. The logo's lift has a duration of 0,
    // so it jumps while the logo is still transparent.
    const entrance = Animated.sequence([
      Animated.delay(delay),
      Animated.parallel([
        Animated.spring(values.logoScale, { toValue: 1.2, useNativeDriver }),
        move(values.logoLift, -50, 0),
        move(values.logoOpacity, 1, 1000),
        Animated.sequence([
          Animated.delay(200),
          Animated.parallel([
            move(values.contentLift, 0, 300),
            move(values.contentOpacity, 1, 500),
          ]),
        ]),
      ]),
    ]);
    entrance.start();
    // Also runs when the delay changes, so that two sequences never drive the same values.
    return () => entrance.stop();
  }, [values, delay]);

  return {
    logo: {
      opacity: values.logoOpacity,
      transform: [{ translateY: values.logoLift }, { scale: values.logoScale }],
    },
    content: {
      opacity: values.contentOpacity,
      transform: [{ translateY: values.contentLift }],
    },
  };
};

/** Asks the customer to update the app, or says that it is under maintenance. */
export const ForceUpdate = ({
  appValidationInfo: { extraInfo },
  skip,
  styles,
  timeForModalEntered = 600,
}: ForceUpdateProps) => {
  const formatMessage = useFormatMessage();
  const entrance = useEntrance(timeForModalEntered);
  const { error, errorCode, warnings, couldBeSkipped } = extraInfo;
  // Any other code, or none, leads to the form with the title and the store button.
  const isMaintenance = errorCode === AppVersioningErrorCodes.maintenance;
  // The error comes first: error "A" with warnings "B" and "C" gives A, B, C. Without an error,
  // only the warnings remain.
  const told = [...(error ? [error] : []), ...warnings];
  // Under maintenance, however many messages there are, one general text replaces them. If there
  // are none, the list stays empty and the message block is left out.
  const shown =
    isMaintenance && told.length > 0 ? [formatMessage('appVersioning.downForMaintainence')] : told;

  return (
    <Frame style={styles}>
      <UpperHalf>
        <LogoPlace style={entrance.logo}>
          <Logo height={40} accessible accessibilityLabel={Config.appDisplayName} />
        </LogoPlace>
      </UpperHalf>
      <LowerHalf style={entrance.content}>
        {!isMaintenance && (
          <>
            <Title role="heading">{formatMessage('forceUpdateScreen.title')}</Title>
            <Spacer height={16} />
          </>
        )}
        {shown.length > 0 && (
          <Messages>
            {shown.map((text) => (
              <Message key={text}>{text}</Message>
            ))}
          </Messages>
        )}
        <Spacer height={16} />
        {!isMaintenance && (
          <Buttons>
            <PrimaryButton onPress={openStore}>
              {formatMessage('forceUpdateScreen.buttonUpdate.update')}
            </PrimaryButton>
            <Spacer height={16} />
            {couldBeSkipped === true && (
              <PrimaryButton onPress={skip}>
                {formatMessage('forceUpdateScreen.buttonUpdate.skip')}
              </PrimaryButton>
            )}
          </Buttons>
        )}
      </LowerHalf>
    </Frame>
  );
};

const Frame = styled(FlexBlock)(({ theme }) => ({
  padding: theme.paddings.sm,
  backgroundColor: theme.background.light,
  borderRadius: 0,
}));

/**
 * Both halves have `flex: 1` and share the height equally. The logo stands at the lower edge of
 * this one, so it ends up just above the middle before the entrance lifts it by 50.
 */
const UpperHalf = styled(AlignCenterBlock)({ flex: 1, justifyContent: 'flex-end' });
/**
 * As high as the logo, which is also given a height of 40; change both together.
 */
const LogoPlace = styled(Animated.View)({ height: 40 });
const LowerHalf = styled(Animated.View)({ flex: 1, alignItems: 'center' });

const Title = styled(BaseText)(({ theme }) => ({
  color: theme.forceUpdateScreen.title,
  fontSize: theme.fontSizes.md3,
  fontWeight: 500,
}));

/**
 * `contentContainerStyle` is a prop and not a style, hence `attrs`. A scroll view grows by
 * default, so `flexGrow: 0` is needed to hold it to 30% of the lower half; longer texts scroll
 * instead of pushing the buttons down.
 */
const Messages = styled(ScrollView).attrs(({ theme }) => ({
  contentContainerStyle: { alignItems: 'center', paddingHorizontal: theme.paddings.xl },
}))({ flexGrow: 0, width: '100%', height: '30%' });

const Message = styled(BaseText)(({ theme }) => ({
  color: theme.forceUpdateScreen.warningTextColor,
  fontSize: theme.fontSizes.sm5,
  textAlign: 'center',
}));

const Buttons = styled.View(({ theme }) => ({
  width: '100%',
  paddingHorizontal: theme.paddings.xxl,
}));

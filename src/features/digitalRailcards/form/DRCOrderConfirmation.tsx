import { CommonActions, useFocusEffect } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import type { Text } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { CaretButton } from '@/components/buttons/CaretButton';
import { FormPage } from '@/components/forms/FormPage';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { BodyText, TitleText } from '@/components/text/presets';
import { CaretButtonVariants } from '@/config/appearance';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { onBackButton } from '@/platform/backButton';
import { navigate } from '@/services/navigation';
import { openInMenu } from '@/services/openInMenu';
import { useSession } from '@/services/session/useSession';
import { TickCircle } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { RailcardFormParameters } from '../railcardsParameters';
import { useStoringCustomerDRC } from '../useStoringCustomerDRC';

type DRCOrderConfirmationProps = NativeStackScreenProps<
  RailcardFormParameters,
  typeof Routes.DRC_ORDER_CONFIRMATION
>;

const openRailcards = openInMenu(Routes.DRC_NAVIGATION, { screen: Routes.DRC_MAIN });
const openMenu = openInMenu(Routes.MENU_MAIN);

/** Thanks for the purchase. No way back leads to the payment. */
export const DRCOrderConfirmation = ({ navigation, route }: DRCOrderConfirmationProps) => {
  const formatMessage = useFormatMessage();
  const { positive } = useTheme().semantic.icon;
  const { updateCustomerDRC } = useStoringCustomerDRC(useSession().customerId);
  const title = useRef<Text>(null);
  useOnLoadFocus(title);

  const arrive = useEffectEvent(() => {
    updateCustomerDRC();
    const { key, name, params } = route;
    navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ key, name, params }] }));
  });
  useEffect(() => {
    const timer = setTimeout(arrive);
    return () => clearTimeout(timer);
  }, []);

  useFocusEffect(
    useCallback(
      () =>
        onBackButton(() => {
          openMenu();
          return true;
        }),
      [],
    ),
  );

  const showRailcards = () => {
    updateCustomerDRC();
    openRailcards();
  };

  return (
    <DefaultSafeAreaView onAccessibilityEscape={openMenu}>
      <FormPage
        foot={
          <>
            <CaretButton
              variant={CaretButtonVariants.PRIMARY}
              isCentered
              label={formatMessage('drc.orderConfirmation.goRailcards')}
              accessibilityLabel={formatMessage('drc.orderConfirmation.goRailcards.sr')}
              onPress={showRailcards}
            />
            <CaretButton
              variant={CaretButtonVariants.PRIMARY}
              isCentered
              label={formatMessage('drc.orderConfirmation.planJourney')}
              accessibilityLabel={formatMessage('drc.orderConfirmation.planJourney.sr')}
              onPress={() => navigate(Routes.PLAN)}
            />
          </>
        }
      >
        <Column>
          <TickCircle width={38} height={38} color={positive} />
          <TitleText ref={title} role="heading">
            {formatMessage('drc.orderConfirmation.title')}
          </TitleText>
          <BodyText testID="TEXT_WITH_EMAIL">
            {formatMessage('drc.orderConfirmation.section', { email: route.params?.email })}
          </BodyText>
        </Column>
      </FormPage>
    </DefaultSafeAreaView>
  );
};

const Column = styled.View(({ theme }) => ({ alignItems: 'center', gap: theme.margins.lg }));

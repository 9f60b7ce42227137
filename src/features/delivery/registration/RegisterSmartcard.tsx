import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef } from 'react';
import type { View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { CaretButton } from '@/components/buttons/CaretButton';
import { FormPage } from '@/components/forms/FormPage';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { BaseText } from '@/components/text/BaseText';
import { CaretButtonVariants } from '@/config/appearance';
import type { Routes } from '@/config/routes';
import { BasketButton } from '@/features/planner/BasketButton';
import type { PlanParameters } from '@/features/planner/planParameters';
import { CardHolderFields } from '@/features/smartcards/application/CardHolderFields';
import { DeliveryAddressFields } from '@/features/smartcards/application/DeliveryAddressFields';
import { useApplicationForm } from '@/features/smartcards/application/useApplicationForm';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { useSmartcardRegistration } from './useSmartcardRegistration';

type RegisterSmartcardProps = NativeStackScreenProps<
  PlanParameters,
  typeof Routes.PLAN_DELIVERY_REGISTER_SMARTCARD
> & { initialIsOver16?: boolean };

/** Lets a customer without a smartcard apply for one, for the tickets that they are buying. */
export const RegisterSmartcard = ({
  navigation,
  route,
  initialIsOver16 = false,
}: RegisterSmartcardProps) => {
  const formatMessage = useFormatMessage();
  const header = useRef<View>(null);
  useOnLoadFocus(header);
  const { isRunning, register } = useSmartcardRegistration(navigation, route.params);
  const { form, addressSearch, holder, changeHolder, submit } = useApplicationForm(
    register,
    initialIsOver16,
  );

  return (
    <DefaultSafeAreaView edges={['top', 'left', 'right']}>
      <NavigationHeader
        focusRef={header}
        title={formatMessage('delivery.register.title')}
        onGoBackPressed={navigation.goBack}
        rightSection={<BasketButton />}
      />
      <FormPage>
        <Heading role="heading">{formatMessage('screens.register2.contentTitle')}</Heading>
        <DeliveryAddressFields ref={addressSearch} form={form} />
        <CardHolderFields holder={holder} onChange={changeHolder} />
        <CaretButton
          variant={CaretButtonVariants.PRIMARY}
          isCentered
          loading={isRunning}
          label={formatMessage('plan.delivery.checkout')}
          onPress={submit}
        />
      </FormPage>
    </DefaultSafeAreaView>
  );
};

const Heading = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 600,
}));

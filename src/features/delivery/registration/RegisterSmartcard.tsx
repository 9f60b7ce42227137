import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { CaretButton } from '@/components/buttons/CaretButton';
import { FormPage } from '@/components/forms/FormPage';
import { Screen } from '@/components/layout/Screen';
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
  const { isRunning, register } = useSmartcardRegistration(navigation, route.params);
  const { form, holder, changeHolder, submit } = useApplicationForm(register, initialIsOver16);

  return (
    <Screen
      title={formatMessage('delivery.register.title')}
      rightSection={<BasketButton />}
      hasOwnScroll
    >
      <FormPage>
        <Heading role="heading">{formatMessage('screens.register2.contentTitle')}</Heading>
        <DeliveryAddressFields form={form} />
        <CardHolderFields holder={holder} onChange={changeHolder} />
        <CaretButton
          variant={CaretButtonVariants.PRIMARY}
          isCentered
          loading={isRunning}
          label={formatMessage('plan.delivery.checkout')}
          onPress={submit}
        />
      </FormPage>
    </Screen>
  );
};

const Heading = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 600,
}));

import { zodResolver } from '@hookform/resolvers/zod';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import type { View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { CaretButton } from '@/components/buttons/CaretButton';
import type { AddressSearchHandle } from '@/components/forms/AddressSearch';
import { FormPage } from '@/components/forms/FormPage';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { BaseText } from '@/components/text/BaseText';
import { CaretButtonVariants } from '@/config/appearance';
import type { Routes } from '@/config/routes';
import { BasketButton } from '@/features/planner/BasketButton';
import type { PlanParameters } from '@/features/planner/planParameters';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { styled } from '@/theme/styled';
import { CardHolderFields } from './CardHolderFields';
import { DeliveryAddressFields } from './DeliveryAddressFields';
import {
  addressRules,
  type CardHolder,
  type DeliveryAddress,
  emptyAddress,
  findHolderFault,
} from './registrationRules';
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
  const addressSearch = useRef<AddressSearchHandle>(null);
  useOnLoadFocus(header);
  const [holder, setHolder] = useState<CardHolder>({ isOver16: initialIsOver16 });
  const { isRunning, register } = useSmartcardRegistration(navigation, route.params);
  const form = useForm<DeliveryAddress>({
    defaultValues: emptyAddress,
    resolver: zodResolver(addressRules),
    mode: 'onTouched',
    shouldFocusError: false,
  });

  const showFault = (title: MessageId, text: MessageId) =>
    showSystemAlert(formatMessage(title), formatMessage(text), [
      { text: formatMessage('forms.alert.ok') },
    ]);

  const proceed = form.handleSubmit(
    (address) => {
      const fault = findHolderFault(holder);
      if (fault) {
        showFault(fault.title, fault.text);
        return undefined;
      }
      return register(address, holder);
    },
    () => {
      addressSearch.current?.enterManually();
      showFault('forms.alert.validationErrorTitle', 'screens.register2.error.checkAddressInput');
    },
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
        <CardHolderFields
          holder={holder}
          onChange={(change) => setHolder((before) => ({ ...before, ...change }))}
        />
        <CaretButton
          variant={CaretButtonVariants.PRIMARY}
          isCentered
          loading={isRunning}
          label={formatMessage('plan.delivery.checkout')}
          onPress={() => proceed()}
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

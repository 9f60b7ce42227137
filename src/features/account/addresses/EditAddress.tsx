import { zodResolver } from '@hookform/resolvers/zod';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useForm } from 'react-hook-form';
import { z } from 'zod';
import { CaretButton } from '@/components/buttons/CaretButton';
import { FormPage } from '@/components/forms/FormPage';
import { AddressFields } from '@/components/forms/person/AddressFields';
import { getAddressDraft, getAddressLines } from '@/components/forms/person/addressDraft';
import { createAddressRules, requiredField } from '@/components/forms/person/personRules';
import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { useInvalidFieldsAlert } from '@/components/forms/useInvalidFieldsAlert';
import { useSignInAgain } from '@/components/forms/useSignInAgain';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { APIErrorMessage } from '@/config/apiErrors';
import { CaretButtonVariants } from '@/config/appearance';
import type { MenuRoutes } from '@/config/routes';
import type { MenuParameters } from '@/features/menu/menuParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { useTask } from '@/services/tasks/useTask';
import { styled } from '@/theme/styled';
import { useAddressChange } from './useAddressChange';

const rules = z.object({ ...createAddressRules(requiredField), addressLine3: z.string() });

type Draft = z.infer<typeof rules>;

type EditAddressProps = NativeStackScreenProps<
  MenuParameters,
  typeof MenuRoutes.EDIT_CUSTOMER_ADDRESS
>;

export const EditAddress = ({ navigation, route }: EditAddressProps) => {
  const { currentAddress } = route.params;
  const formatMessage = useFormatMessage();
  const { customerId } = useSession();
  const changeAddress = useAddressChange();
  const showFailure = useFailureAlert();
  const signInAgain = useSignInAgain();
  const form = useForm<Draft>({
    values: getAddressDraft(currentAddress),
    resolver: zodResolver(rules),
    mode: 'onTouched',
    shouldFocusError: false,
  });
  const showInvalidFields = useInvalidFieldsAlert(form);

  const { run: save, isRunning: isSaving } = useTask(
    async (draft: Draft) => {
      if (!customerId) {
        throw new Error('Nobody is signed in.');
      }
      const address = { default: currentAddress.default, ...getAddressLines(draft) };
      await changeAddress(customerId, address, currentAddress.id ?? '');
    },
    {
      isStep: true,
      onDone: navigation.goBack,
      onFailed: async () => (await signInAgain()) || showFailure(APIErrorMessage.UNKNOWN),
    },
  );
  const confirm = form.handleSubmit(save, showInvalidFields);

  return (
    <DefaultSafeAreaView edges={['left', 'right']}>
      <FormPage>
        <AddressFields
          form={form}
          fields={['addressLine1', 'addressLine2', 'addressLine3', 'town', 'postCode']}
          spokenPostcodeLabel={formatMessage('drClaim.customerDetails.form.postCode.sr')}
          addressLabel={formatMessage('drClaim.customerDetails.form.postCode')}
          addressPlaceholder={formatMessage('drClaim.customerDetails.form.selectAddress')}
          manualLabel={formatMessage(
            'drClaim.customerDetails.form.sr.changeAddressEditModeToManual',
          )}
          required
          keepsAddress
        />
      </FormPage>
      <Footer>
        <CaretButton
          variant={CaretButtonVariants.PRIMARY}
          isCentered
          disabled={isSaving}
          loading={isSaving}
          label={formatMessage('forms.select.confirm')}
          onPress={() => confirm()}
        />
      </Footer>
    </DefaultSafeAreaView>
  );
};

const Footer = styled.View(({ theme }) => ({
  width: '100%',
  maxWidth: 600,
  alignSelf: 'center',
  padding: theme.paddings.md,
}));

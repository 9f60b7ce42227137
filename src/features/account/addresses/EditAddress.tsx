import { zodResolver } from '@hookform/resolvers/zod';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import { z } from 'zod';
import { CaretButton } from '@/components/buttons/CaretButton';
import { AddressSearch, type AddressSearchHandle } from '@/components/forms/AddressSearch';
import { FormPage } from '@/components/forms/FormPage';
import { FormText } from '@/components/forms/FormText';
import { fillFields } from '@/components/forms/fillFields';
import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { useInvalidFieldsAlert } from '@/components/forms/useInvalidFieldsAlert';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import type { PostcodeAddress } from '@/components/select/postcodeLookup';
import { APIErrorMessage } from '@/config/apiErrors';
import { CaretButtonVariants } from '@/config/appearance';
import type { MenuRoutes } from '@/config/routes';
import type { MenuParameters } from '@/features/menu/menuParameters';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { CustomerAddress } from '@/services/session/customerProfile';
import { useSession } from '@/services/session/useSession';
import { styled } from '@/theme/styled';
import { putAddress } from './requests';

const required = z.string().min(1, 'forms.error.requiredLong' satisfies MessageId);

/** In the order in which an alert names what is wrong. */
const rules = z.object({
  addressLine1: required,
  addressLine2: z.string(),
  addressLine3: z.string(),
  town: required,
  postCode: required,
});

type AddressDraft = z.infer<typeof rules>;

const getDraft = (address: CustomerAddress | PostcodeAddress): AddressDraft => ({
  addressLine1: address.line1 ?? '',
  addressLine2: address.line2 ?? '',
  addressLine3: address.line3 ?? '',
  town: address.town ?? '',
  postCode: address.postCode ?? '',
});

type EditAddressProps = NativeStackScreenProps<
  MenuParameters,
  typeof MenuRoutes.EDIT_CUSTOMER_ADDRESS
>;

export const EditAddress = ({ navigation, route }: EditAddressProps) => {
  const { currentAddress } = route.params;
  const formatMessage = useFormatMessage();
  const { customerId } = useSession();
  const showFailure = useFailureAlert();
  const search = useRef<AddressSearchHandle>(null);
  const [isSaving, setIsSaving] = useState(false);
  const form = useForm<AddressDraft>({
    values: getDraft(currentAddress),
    resolver: zodResolver(rules),
    mode: 'onTouched',
    shouldFocusError: false,
  });
  const { control, handleSubmit } = form;
  const showInvalidFields = useInvalidFieldsAlert(form);

  /** A search alone, which comes with an empty address, changes nothing. */
  const fillIn = (found: PostcodeAddress) => {
    if (Object.keys(found).length > 0) {
      fillFields(form, getDraft(found));
    }
  };

  const save = async ({
    addressLine1,
    addressLine2,
    addressLine3,
    postCode,
    town,
  }: AddressDraft) => {
    setIsSaving(true);
    try {
      const lines = { line1: addressLine1, line2: addressLine2, line3: addressLine3 };
      const address = { default: currentAddress.default, ...lines, postCode, town };
      await putAddress(customerId ?? '', address, currentAddress.id ?? '');
      if (navigation.isFocused()) {
        navigation.goBack();
      }
    } catch {
      showFailure(APIErrorMessage.UNKNOWN);
    } finally {
      setIsSaving(false);
    }
  };
  const confirm = handleSubmit(save, (errors) => {
    search.current?.enterManually();
    showInvalidFields(errors);
  });

  return (
    <DefaultSafeAreaView edges={['left', 'right']}>
      <FormPage>
        <AddressSearch
          ref={search}
          postcodeLabel={formatMessage('drClaim.customerDetails.form.postCode')}
          spokenPostcodeLabel={formatMessage('drClaim.customerDetails.form.postCode.sr')}
          addressLabel={formatMessage('drClaim.customerDetails.form.postCode')}
          addressPlaceholder={formatMessage('drClaim.customerDetails.form.selectAddress')}
          manualLabel={formatMessage(
            'drClaim.customerDetails.form.sr.changeAddressEditModeToManual',
          )}
          required
          hasAddress
          onChange={fillIn}
        >
          <FormText
            control={control}
            name="addressLine1"
            label={formatMessage('drClaim.customerDetails.form.addressLine.1')}
            required
          />
          <FormText
            control={control}
            name="addressLine2"
            label={formatMessage('drClaim.customerDetails.form.addressLine.2')}
          />
          <FormText
            control={control}
            name="addressLine3"
            label={formatMessage('drClaim.customerDetails.form.addressLine.3')}
          />
          <FormText
            control={control}
            name="town"
            label={formatMessage('drClaim.customerDetails.form.townCity')}
            required
          />
          <FormText
            control={control}
            name="postCode"
            label={formatMessage('drClaim.customerDetails.form.postCode')}
            required
          />
        </AddressSearch>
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

import type { Routes } from '@/config/routes';
import { ClaimAddressFields } from '@/features/delayRepay/claimant/ClaimAddressFields';
import { useTypedAddress } from '@/features/delayRepay/claimant/useTypedAddress';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { OneClickStep } from '../OneClickStep';
import type { SetUpScreenProps } from '../oneClickParameters';
import { useAddressEnd } from './useAddressEnd';

type Props = SetUpScreenProps<typeof Routes.OCDR_SETUP_ADDRESS_MANUAL>;

/** Asks for an address that the account does not have yet. */
export const OCDRSetupManualAddress = ({ route }: Props) => {
  const formatMessage = useFormatMessage();
  const { run: store, isRunning } = useAddressEnd(route.params);
  const { form, submit } = useTypedAddress(({ addressLine1, addressLine2, town, postCode }) =>
    store({
      country: 'GBR',
      default: true,
      line1: addressLine1,
      line2: addressLine2,
      postCode,
      town,
    }),
  );

  return (
    <OneClickStep
      title={formatMessage('drClaim.customerDetails.tellAddress')}
      spokenTitle={formatMessage('drClaim.addressSelection.title')}
      isBusy={isRunning}
      onNext={submit}
    >
      <ClaimAddressFields
        form={form}
        addressLabel={formatMessage('drClaim.customerDetails.form.postCode')}
      />
    </OneClickStep>
  );
};

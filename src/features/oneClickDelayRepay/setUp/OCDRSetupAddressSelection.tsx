import { CaretButton } from '@/components/buttons/CaretButton';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { SecondaryText } from '@/components/text/presets';
import { CaretButtonVariants } from '@/config/appearance';
import { Routes } from '@/config/routes';
import { AddressItem } from '@/features/delayRepay/claimant/AddressItem';
import { useFreshAddresses } from '@/features/delayRepay/claimant/useFreshAddresses';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { OneClickStep } from '../OneClickStep';
import type { SetUpScreenProps } from '../oneClickParameters';
import { useAddressEnd } from './useAddressEnd';

type Props = SetUpScreenProps<typeof Routes.OCDR_SETUP_ADDRESS_SELECTION>;

/** Asks where the operator can write to the customer. */
export const OCDRSetupAddressSelection = ({ navigation, route }: Props) => {
  const { isEdit, ocdrSetupForm } = route.params;
  const formatMessage = useFormatMessage();
  const { addresses, isLoading } = useFreshAddresses();
  const { run: choose, isRunning } = useAddressEnd(route.params);

  return (
    <OneClickStep
      title={formatMessage('drClaim.addressSelection.title')}
      button={
        <CaretButton
          variant={CaretButtonVariants.PRIMARY}
          isCentered
          disabled={isRunning}
          loading={isRunning}
          label={formatMessage('drClaim.addressSelection.nextTitle')}
          onPress={() =>
            navigation.navigate(Routes.OCDR_SETUP_ADDRESS_MANUAL, { isEdit, ocdrSetupForm })
          }
        />
      }
    >
      {isLoading && <LoadingIndicator />}
      {addresses.map((address, index) => (
        <AddressItem key={address.id ?? index} address={address} onPress={choose} />
      ))}
      <SecondaryText>{formatMessage('drClaim.addressSelection.footer')}</SecondaryText>
    </OneClickStep>
  );
};

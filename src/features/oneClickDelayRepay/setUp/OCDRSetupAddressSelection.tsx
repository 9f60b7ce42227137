import { CaretButton } from '@/components/buttons/CaretButton';
import { SecondaryText } from '@/components/text/presets';
import { CaretButtonVariants } from '@/config/appearance';
import { Routes } from '@/config/routes';
import { AccountAddresses } from '@/features/delayRepay/claimant/AccountAddresses';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { OneClickStep } from '../OneClickStep';
import type { SetUpScreenProps } from '../oneClickParameters';
import { useAddressEnd } from './useAddressEnd';

type Props = SetUpScreenProps<typeof Routes.OCDR_SETUP_ADDRESS_SELECTION>;

/** Asks where the operator can write to the customer. */
export const OCDRSetupAddressSelection = ({ navigation, route }: Props) => {
  const { isEdit, ocdrSetupForm } = route.params;
  const formatMessage = useFormatMessage();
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
      <AccountAddresses onPress={choose} />
      <SecondaryText>{formatMessage('drClaim.addressSelection.footer')}</SecondaryText>
    </OneClickStep>
  );
};

import { CaretButton } from '@/components/buttons/CaretButton';
import { CaretButtonVariants } from '@/config/appearance';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import type { CustomerAddress } from '@/services/session/customerProfile';
import { useSession } from '@/services/session/useSession';
import { dispatch, store } from '@/store/handle';
import { setDelayRepayDetails } from '../drafts/delayRepayDetailsSlice';
import { ClaimStep } from '../wizard/ClaimStep';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { AccountAddresses } from './AccountAddresses';
import { AddressItem } from './AddressItem';
import { getClaimant } from './claimant';

type AddressSelectionProps = ClaimScreenProps<typeof Routes.DELAY_REPAY_CLAIM_ADDRESS_SELECTION>;

/** Asks where the operator can write to the claimant. */
export const AddressSelection = ({ navigation, route }: AddressSelectionProps) => {
  const formatMessage = useFormatMessage();
  const { isAuthenticated } = useSession();
  const typed = isAuthenticated ? undefined : route.params?.address;

  const choose = ({ line1, line2, line3, town, postCode, country }: CustomerAddress) => {
    const address = {
      line1: line1 ?? '',
      line2: line2 ?? '',
      line3: line3 ?? '',
      town: town ?? '',
      postcode: postCode ?? '',
      country: country ?? 'GBR',
    };
    const customer = { ...getClaimant(store.getState()), address };
    dispatch(setDelayRepayDetails({ customer }));
    navigation.navigate(Routes.DELAY_REPAY_CLAIM_DATE_SELECTION);
  };

  return (
    <ClaimStep
      title={formatMessage('drClaim.addressSelection.title')}
      onGoBack={isAuthenticated ? () => navigate(Routes.TABS_NAVIGATION) : navigation.goBack}
      button={
        <CaretButton
          variant={CaretButtonVariants.PRIMARY}
          isCentered
          label={formatMessage('drClaim.addressSelection.nextTitle')}
          onPress={() => navigation.navigate(Routes.DELAY_REPAY_CLAIM_MANUALLY_ADDRESS)}
        />
      }
    >
      <AccountAddresses onPress={choose} />
      {typed && <AddressItem address={typed} onPress={choose} />}
    </ClaimStep>
  );
};

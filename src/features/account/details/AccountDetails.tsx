/*
 * Shows the customer's profile form, saved addresses and the request to delete the account on one
 * page. The profile and the addresses are read separately, so one can be there while the other is
 * loading or has failed. The form reports whether it holds unsaved changes, and this decides
 * whether going back leaves at once or asks first. A pending deletion swaps the button at the
 * bottom for a notice at the top.
 */
import { useIsFocused } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { FormPage } from '@/components/forms/FormPage';
import { useKeptRecord } from '@/components/forms/useKeptRecord';
import { Screen } from '@/components/layout/Screen';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { ScreenError } from '@/components/status/ScreenError';
import { BodyText } from '@/components/text/presets';
import { SectionHeader } from '@/components/text/SectionHeader';
import { MenuRoutes, Routes } from '@/config/routes';
import type { MenuParameters } from '@/features/menu/menuParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { AddressItem } from '../addresses/AddressItem';
import { useAddresses } from '../addresses/useAddresses';
import { useAddressRemoval } from '../addresses/useAddressRemoval';
import { SignInPrompt } from '../SignInPrompt';
import { useCustomerProfile } from '../useCustomerProfile';
import { DeleteAccount } from './DeleteAccount';
import { RestoreAccount } from './RestoreAccount';
import { UserAccountForm, type UserAccountFormHandle } from './UserAccountForm';
import { useDeactivation } from './useDeactivation';
import { useNewerProfile } from './useNewerProfile';

type AccountDetailsProps = NativeStackScreenProps<
  MenuParameters,
  typeof MenuRoutes.ACCOUNT_DETAILS
>;

/** The customer's own data, and the way to have it deleted. */
export const AccountDetails = ({ navigation }: AccountDetailsProps) => {
  const formatMessage = useFormatMessage();
  const { customerId } = useSession();
  const { customerProfile, error, mutate } = useCustomerProfile(customerId);
  useNewerProfile(customerProfile);
  // Stays when the session ends and the profile can no longer be read, so the form and what was
  // typed in it remain on the page.
  const profile = useKeptRecord(customerProfile);
  // Being in front again triggers a new read, which brings in what the address form has changed.
  const { addresses, isError, mutateAddresses } = useAddresses(customerId, useIsFocused());
  const removeAddress = useAddressRemoval(customerId, mutateAddresses);
  // Reads both, as a single error may stand for two failed reads.
  const readAgain = () => {
    mutate();
    mutateAddresses();
  };
  // A pendingRequestId of 0 means that no deletion is pending.
  const { pendingRequestId, deleteAccount, restoreAccount } = useDeactivation();
  const page = useRef<ScrollView>(null);
  // The notice about the deletion stands at the top, and the button for it at the bottom.
  useEffect(() => {
    // Scrolls only when a request appears. Once it has been taken back, the page stays where it
    // is.
    if (pendingRequestId !== 0) {
      page.current?.scrollTo({ y: 0 });
    }
  }, [pendingRequestId]);

  // The question about unsaved changes belongs to the form, so the screen has to reach into it to
  // open it.
  const form = useRef<UserAccountFormHandle>(null);
  const [isUnsavedData, setIsUnsavedData] = useState(false);
  // The flag alone is not enough: it could outlast the form. Without a form the handle is empty,
  // and going back would then do nothing at all.
  const isUnsaved = isUnsavedData && profile !== undefined;
  // A swipe back could not ask about the changes.
  useEffect(() => navigation.setOptions({ gestureEnabled: !isUnsaved }), [navigation, isUnsaved]);
  const goBack = () => (isUnsaved ? form.current?.setUnsavedModalVisible() : navigation.goBack());

  const title = formatMessage('menuScreen.accountDetails.navigationTitle');
  // With a kept profile the form stays even when signed out, and takes the customer's number from
  // the profile because the session has none. The sign-in prompt needs both to be missing. A
  // failed address read shows its own error only once the profile is there; before that, the
  // profile's error covers both and its retry reads both. The delete button needs a signed-in
  // customer with no pending request.
  return (
    <Screen title={title} titleSRLabel={title} onGoBack={goBack} hasOwnScroll>
      <FormPage ref={page}>
        {pendingRequestId !== 0 && <RestoreAccount onConfirm={restoreAccount} />}
        <SectionHeader role="heading">
          {formatMessage('menuScreen.accountDetails.userAccountForm.title')}
        </SectionHeader>
        {profile ? (
          <UserAccountForm
            ref={form}
            customerProfile={profile}
            mutate={mutate}
            customerId={profile.id}
            setIsUnsavedData={setIsUnsavedData}
            goBack={navigation.goBack}
          />
        ) : (
          customerId && <Unread hasFailed={Boolean(error)} onRetry={readAgain} />
        )}
        {!profile && !customerId && (
          <SignInPrompt
            text={formatMessage('forms.signInAgain.title')}
            redirectData={[Routes.MENU, { screen: MenuRoutes.ACCOUNT_DETAILS }]}
          />
        )}
        {(addresses || customerProfile) && (
          <SectionHeader role="heading">
            {formatMessage('menuScreen.accountDetails.addresses.title')}
          </SectionHeader>
        )}
        {addresses?.map((address) => (
          <AddressItem
            key={address.id}
            address={address}
            onEdit={() =>
              navigation.navigate(MenuRoutes.EDIT_CUSTOMER_ADDRESS, { currentAddress: address })
            }
            onDelete={() => removeAddress(address)}
          />
        ))}
        {addresses?.length === 0 && (
          <BodyText>{formatMessage('menuScreen.accountDetails.noAddresses.title')}</BodyText>
        )}
        {!addresses && customerProfile && (
          <Unread hasFailed={Boolean(isError)} onRetry={readAgain} />
        )}
        {customerId && pendingRequestId === 0 && <DeleteAccount onConfirm={deleteAccount} />}
      </FormPage>
    </Screen>
  );
};

/** Until something has been read, the customer is not told that nothing is saved. */
const Unread = ({ hasFailed, onRetry }: { hasFailed: boolean; onRetry: () => void }) =>
  hasFailed ? <ScreenError onRetry={onRetry} /> : <LoadingIndicator />;

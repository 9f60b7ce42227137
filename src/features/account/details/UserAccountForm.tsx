import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { Keyboard } from 'react-native';
import { OutlinedButton } from '@/components/buttons/OutlinedButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import {
  ContactNumberField,
  FirstNamesField,
  SurnameField,
} from '@/components/forms/person/PersonFields';
import { TitleField } from '@/components/forms/person/TitleField';
import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { ActionModal, type ActionModalHandle } from '@/components/modals/ActionModal';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { CustomerProfile } from '@/services/session/customerProfile';
import { useDeviceInfo } from '@/services/useDeviceInfo';
import { styled } from '@/theme/styled';
import { parseError } from '../accountFailures';
import { useLogin } from '../useLogin';
import {
  ConfirmationModal,
  type ConfirmationModalHandle,
  ConfirmationTitle,
} from './ConfirmationModal';
import { EmailFields } from './EmailFields';
import { PasswordFields } from './PasswordFields';
import { checkPassword } from './passwordCheck';
import { getChanges, getDraft } from './profileForm';
import { saveProfile } from './saveProfile';
import { useProfileForm } from './useProfileForm';

export interface UserAccountFormHandle {
  /** Asks whether to save before the screen is left. */
  readonly setUnsavedModalVisible: () => void;
}

interface UserAccountFormProps {
  ref?: Ref<UserAccountFormHandle>;
  customerProfile: CustomerProfile;
  /** Takes over the saved profile. */
  mutate: (profile: CustomerProfile) => unknown;
  customerId: number;
  setIsUnsavedData: (isUnsaved: boolean) => void;
  goBack: () => void;
}

/** Two dialogs must not cover each other while one of them leaves. */
const SAVE_DELAY = 500;

/** The customer's details. Whoever changes them has to enter the password. */
export const UserAccountForm = ({
  ref,
  customerProfile,
  mutate,
  customerId,
  setIsUnsavedData,
  goBack,
}: UserAccountFormProps) => {
  const formatMessage = useFormatMessage();
  const { form, saved, edited, isChanged, edit, reset } = useProfileForm(customerProfile);
  const { control } = form;
  const { login } = useLogin();
  const { deviceInfo } = useDeviceInfo();
  const showFailure = useFailureAlert();
  const confirmation = useRef<ConfirmationModalHandle>(null);
  const unsaved = useRef<ActionModalHandle>(null);
  useImperativeHandle(
    ref,
    () => ({ setUnsavedModalVisible: () => unsaved.current?.setModalVisible(true) }),
    [],
  );
  useEffect(() => setIsUnsavedData(isChanged), [isChanged, setIsUnsavedData]);

  const askForPassword = form.handleSubmit(() => confirmation.current?.setVisibleForm());
  const startSaving = () => {
    Keyboard.dismiss();
    askForPassword();
  };

  const findChanges = () => getChanges(saved, form.getValues());
  const signIn = (email: string, password: string) => login(email, password, deviceInfo.id);
  const save = async () => {
    const changes = findChanges();
    if (Object.keys(changes).length === 0) {
      reset();
      return;
    }
    try {
      const profile = await saveProfile(customerId, customerProfile, changes);
      mutate(profile);
      reset(getDraft(profile));
    } catch (failure) {
      showFailure(parseError(failure));
    }
  };

  return (
    <Fields role="form">
      <EmailFields control={control} isEdited={edited.has('email')} onEdit={edit('email')} />
      <PasswordFields
        control={control}
        isEdited={edited.has('password')}
        onEdit={edit('password')}
      />
      <ContactNumberField
        control={control}
        name="telephoneNumber"
        label={formatMessage('forms.input.phoneNumber.title')}
        accessibilityLabel={formatMessage('forms.input.phoneNumber.title')}
        required={false}
        editable={edited.has('telephoneNumber')}
        isEditable={Boolean(form.watch('telephoneNumber'))}
        isNewValue
        onEditPress={edit('telephoneNumber')}
      />
      <TitleField control={control} name="title" onChosen={edit('title')} />
      <FirstNamesField control={control} name="firstNames" onFocus={edit('firstNames')} />
      <SurnameField control={control} name="surname" onFocus={edit('surname')} />
      {edited.size > 0 && (
        <>
          <OutlinedButton
            onPress={() => {
              Keyboard.dismiss();
              reset();
            }}
          >
            {formatMessage('menuScreen.accountDetails.userAccountForm.cancel')}
          </OutlinedButton>
          <PrimaryButton disabled={!isChanged} onPress={startSaving}>
            {formatMessage('menuScreen.accountDetails.userAccountForm.save')}
          </PrimaryButton>
        </>
      )}
      <ConfirmationModal
        ref={confirmation}
        label={formatMessage('menuScreen.accountDetails.userAccountForm.modal.title')}
        titleComponent={
          <ConfirmationTitle>
            {formatMessage('menuScreen.accountDetails.userAccountForm.modal.title')}
          </ConfirmationTitle>
        }
        leftButtonTitle={formatMessage('menuScreen.accountDetails.userAccountForm.close')}
        rightButtonTitle={formatMessage('account.deleteAccount.modal.confirm')}
        onRightButtonPress={save}
        customApi={(password) => checkPassword(signIn, saved.email, password, findChanges())}
      />
      <ActionModal
        ref={unsaved}
        modalType="unsavedChanges"
        onClose={goBack}
        onAgree={() => setTimeout(startSaving, SAVE_DELAY)}
      />
    </Fields>
  );
};

const Fields = styled.View(({ theme }) => ({ gap: theme.margins.md }));

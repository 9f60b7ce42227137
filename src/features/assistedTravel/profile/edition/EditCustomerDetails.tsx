import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { FormStep } from '@/components/forms/FormStep';
import { useKeptRecord } from '@/components/forms/useKeptRecord';
import type { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { ProfileEditionParameters } from '../../assistanceParameters';
import { CustomerDetailsForm } from '../../steps/CustomerDetailsForm';
import {
  type CustomerDetailsValues,
  toDetailsValues,
  toProfilePart,
} from '../../steps/customerDetails';
import { useAccessibilityProfile } from '../useAccessibilityProfile';
import { useEditA11yProfile } from '../useProfileChanges';
import { useSection } from './useSection';

type EditCustomerDetailsProps = NativeStackScreenProps<
  ProfileEditionParameters,
  typeof Routes.EDIT_CUSTOMER_DETAILS
>;

export const EditCustomerDetails = ({ navigation }: EditCustomerDetailsProps) => {
  const formatMessage = useFormatMessage();
  const profile = useKeptRecord(useAccessibilityProfile().profile);
  const { editA11yProfile } = useEditA11yProfile();
  const { run: save, isRunning: isSaving } = useSection(
    (values: CustomerDetailsValues) => editA11yProfile(toProfilePart(values)),
    navigation.goBack,
  );

  return (
    <FormStep title={formatMessage('editCustomerDetailsScreen.heading')}>
      {profile && (
        <CustomerDetailsForm
          initialValues={toDetailsValues(profile)}
          hideEmail
          confirmButtonContent={formatMessage('editCustomerDetailsScreen.saveButton.label')}
          confirmButtonA11yLabel={formatMessage('editCustomerDetailsScreen.saveButton.sr')}
          confirmLoading={isSaving}
          onConfirm={save}
        />
      )}
    </FormStep>
  );
};

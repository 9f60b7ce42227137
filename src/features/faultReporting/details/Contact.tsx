import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { toCustomerTitle } from '@/components/forms/person/TitleField';
import { useInvalidFieldsAlert } from '@/components/forms/useInvalidFieldsAlert';
import { Routes } from '@/config/routes';
import { SignInOffer } from '@/features/account/SignInOffer';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { FaultFormScreen } from '../FaultFormScreen';
import { createFaultReportForm } from '../FaultReportForm';
import type { FaultStepProps } from '../reportFaultParameters';
import { useFaultStep } from '../useFaultStep';
import { ContactDetailsForm } from './ContactDetailsForm';
import { type ContactValues, contactRules, toContactValues } from './contactRules';

const nobody = toContactValues(createFaultReportForm().contactDetails);

/** Undefined for a guest: a sign-in that expires must not empty the form. */
const useCustomer = (): ContactValues | undefined => {
  const { isAuthenticated, title, firstNames, surname, email } = useSession();
  return isAuthenticated
    ? {
        title: toCustomerTitle(title),
        firstName: firstNames ?? '',
        surname: surname ?? '',
        email: email ?? '',
        contactNumber: '',
      }
    : undefined;
};

/** Asks who reports the fault. */
export const Contact = (props: FaultStepProps) => {
  const formatMessage = useFormatMessage();
  const { report, isEdit, frame, goOn, goToFollowUp } = useFaultStep(props);
  const { contactDetails } = report;
  const customer = useCustomer();
  const form = useForm<ContactValues>({
    defaultValues: nobody,
    values: contactDetails.title ? toContactValues(contactDetails) : customer,
    resolver: zodResolver(contactRules),
    mode: 'onTouched',
    shouldFocusError: false,
  });
  const confirm = form.handleSubmit(
    ({ surname, ...values }) =>
      goOn(Routes.REPORT_FAULT_REVIEW, {
        contactDetails: { ...contactDetails, ...values, lastName: surname },
      }),
    useInvalidFieldsAlert(form),
  );

  return (
    <FaultFormScreen
      {...frame}
      title={formatMessage('faultContactScreen.screenTitle')}
      onGoBack={() => goToFollowUp(Routes.REPORT_FAULT_PHOTO)}
      button={
        <PrimaryButton onPress={() => confirm()}>
          {formatMessage(
            isEdit ? 'faultContactScreen.saveButton.label' : 'faultContactScreen.nextButton.label',
          )}
        </PrimaryButton>
      }
    >
      {!customer && (
        <SignInOffer
          text={formatMessage('faultContactScreen.notAuthenticated')}
          label={formatMessage('faultContactScreen.logInButton.label')}
          spokenLabel={formatMessage('faultContactScreen.logInButton.sr')}
          login={{
            redirectData: [
              Routes.REPORT_FAULT_NAVIGATION,
              { screen: Routes.REPORT_FAULT_CONTACT, params: { ...props.route.params } },
            ],
          }}
        />
      )}
      <ContactDetailsForm control={form.control} />
    </FaultFormScreen>
  );
};

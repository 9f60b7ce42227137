import { FormStep } from '@/components/forms/FormStep';
import { useFormDraft } from '@/components/forms/useFormDraft';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ApplicantDetails } from '../application/ApplicantDetails';
import { type PrioritySeatStepProps, prioritySeatFlow } from '../disabilityCardsParameters';
import { closeApplication } from './PrioritySeatStep';

export const PrioritySeatCustomerDetails = (props: PrioritySeatStepProps) => {
  const formatMessage = useFormatMessage();
  const { goOn } = useFormDraft(props, prioritySeatFlow);
  return (
    <FormStep
      title={formatMessage('prioritySeatCardScreen.customerDetails.heading')}
      progress={1 / 6}
      asksBeforeBack="arrow"
      closeQuestion="leave"
      onClose={closeApplication}
    >
      <ApplicantDetails
        texts="prioritySeatCardScreen"
        redirectData={[
          Routes.PRIORITY_SEAT_NAVIGATION,
          {
            screen: Routes.PRIORITY_SEAT_CUSTOMER_DETAILS,
            params: { ...props.route.params },
          },
        ]}
        onConfirm={(details) => goOn(Routes.PRIORITY_SEAT_REASONS, details)}
      />
    </FormStep>
  );
};

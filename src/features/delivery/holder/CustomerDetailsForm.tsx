import { type Ref, useImperativeHandle, useRef } from 'react';
import { InformationButton } from '@/components/buttons/InformationButton';
import { FormTextInput } from '@/components/forms/FormTextInput';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import type { PhotocardDetails, ValidationError } from '../photocardDetails';
import { PhotocardForm, type PhotocardFormHandle } from './PhotocardForm';

type SubmitAnswer = PhotocardDetails | ValidationError;

export interface CustomerDetailsFormHandle {
  /** Does the same as the "Save" control. Gives nothing while the form is closed. */
  readonly onSubmitPhotocardForm: () => SubmitAnswer | undefined;
}

interface CustomerDetailsFormProps {
  isEditingInfo: boolean;
  onToggleEdit: () => void;
  customerInfo: PhotocardDetails;
  onEdit: (answer: SubmitAnswer) => void;
  fullUserName?: string;
  fullUserAddress: string;
  /** Whether the details are being saved. */
  loading: boolean;
  isAdult: boolean;
  childDOB?: string;
  ref?: Ref<CustomerDetailsFormHandle>;
}

const keepText = () => {};

/** Shows the holder of a mobile ticket, or the form to change them. */
export const CustomerDetailsForm = ({
  isEditingInfo,
  onToggleEdit,
  customerInfo,
  onEdit,
  fullUserName,
  fullUserAddress,
  loading,
  isAdult,
  childDOB,
  ref,
}: CustomerDetailsFormProps) => {
  const formatMessage = useFormatMessage();
  const form = useRef<PhotocardFormHandle>(null);

  const submit = () => {
    const answer = form.current?.handleSubmitPhotocardForm();
    if (answer) {
      onEdit(answer);
    }
    return answer;
  };
  useImperativeHandle(ref, () => ({ onSubmitPhotocardForm: submit }));

  return (
    <>
      {loading && <LoadingIndicator />}
      {/* The form stays, because it has to show what was entered if it cannot be saved. */}
      <Details $isHidden={loading}>
        {isEditingInfo ? (
          <PhotocardForm
            ref={form}
            isQorb
            initialValues={customerInfo}
            isOver16={isAdult}
            childDOB={childDOB}
          />
        ) : (
          <>
            <FormTextInput
              label={formatMessage('customerDetailsForm.name')}
              value={fullUserName}
              onChangeText={keepText}
              editable={false}
              multiline
            />
            <FormTextInput
              label={formatMessage('customerDetailsForm.address')}
              value={fullUserAddress}
              onChangeText={keepText}
              editable={false}
              multiline
            />
          </>
        )}
        <InformationButton
          title={formatMessage(
            isEditingInfo ? 'customerDetailsForm.save' : 'customerDetailsForm.edit',
          )}
          onPress={isEditingInfo ? submit : onToggleEdit}
        />
      </Details>
    </>
  );
};

const Details = styled.View<{ $isHidden: boolean }>(({ theme, $isHidden }) => ({
  display: $isHidden ? 'none' : 'flex',
  gap: theme.margins.md,
  marginTop: theme.margins.md,
}));

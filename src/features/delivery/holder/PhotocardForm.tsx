import { zodResolver } from '@hookform/resolvers/zod';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { useForm } from 'react-hook-form';
import { useInvalidFieldsAlert } from '@/components/forms/useInvalidFieldsAlert';
import { toPickerDate } from '@/model/pickerDate';
import { styled } from '@/theme/styled';
import { type PhotocardDetails, type ValidationError, validationError } from '../photocardDetails';
import { HolderAddress } from './HolderAddress';
import { HolderFields } from './HolderFields';
import { type PhotocardDraft, photocardRules } from './photocardRules';

export interface PhotocardFormHandle {
  /** If fields are invalid, the customer is told which. */
  readonly handleSubmitPhotocardForm: () => PhotocardDetails | ValidationError;
}

interface PhotocardFormProps {
  initialValues?: PhotocardDetails;
  /** Whether the ticket is for somebody of 16 or over. */
  isOver16?: boolean;
  /** Leaves out what the holder of a mobile ticket need not enter. */
  isQorb: boolean;
  /** The date of birth on the customer's child smartcard. */
  childDOB?: string;
  onChange?: (values: PhotocardDetails) => void;
  ref?: Ref<PhotocardFormHandle>;
}

const getDraft = ({
  initialValues: given,
  isOver16 = false,
  isQorb,
  childDOB,
}: PhotocardFormProps): PhotocardDraft => {
  const isNewChild = given && !given.title && !isOver16;
  return {
    title: given?.title ?? '',
    firstNames: given?.firstNames ?? '',
    surname: given?.surname ?? '',
    ...(!isQorb && { photocardNumber: given?.photocardNumber ?? '' }),
    isOver16: given?.isOver16 ?? isOver16,
    birthdate: (isNewChild && toPickerDate(childDOB)) || (given?.birthdate ?? null),
    addressLine1: given?.addressLine1 ?? '',
    addressLine2: given?.addressLine2 ?? '',
    addressLine3: given?.addressLine3 ?? '',
    town: given?.town ?? '',
    county: given?.county ?? '',
    postCode: given?.postCode ?? '',
    ...(!isQorb && {
      savePhotocard: given?.savePhotocard ?? false,
      nickName: given?.nickName ?? '',
    }),
  };
};

const FormOfValues = ({ ref, ...props }: PhotocardFormProps) => {
  const form = useForm<PhotocardDraft>({
    defaultValues: getDraft(props),
    resolver: zodResolver(photocardRules),
    mode: 'onTouched',
    shouldFocusError: false,
  });
  const showInvalidFields = useInvalidFieldsAlert(form);

  const tellChange = useEffectEvent(() => props.onChange?.(form.getValues()));
  useEffect(() => form.subscribe({ formState: { values: true }, callback: tellChange }), [form]);

  useImperativeHandle(ref, () => ({
    handleSubmitPhotocardForm: () => {
      const { data, error } = photocardRules.safeParse(form.getValues());
      if (data) {
        return data;
      }
      // Marks the fields. Its own answer would come too late for the caller.
      form.handleSubmit(() => {})();
      showInvalidFields(
        Object.fromEntries(error.issues.map(({ path, code }) => [path[0], { type: code }])),
      );
      return validationError;
    },
  }));

  return (
    <Fields role="form">
      <HolderFields form={form} isQorb={props.isQorb} isForAdult={props.isOver16 ?? false} />
      <HolderAddress form={form} isQorb={props.isQorb} />
    </Fields>
  );
};

/** Asks for the holder of a photocard or mobile ticket. Begins again when other values are given. */
export const PhotocardForm = (props: PhotocardFormProps) => (
  <FormOfValues key={JSON.stringify(props.initialValues)} {...props} />
);

const Fields = styled.View(({ theme }) => ({ gap: theme.margins.md, marginTop: theme.margins.md }));

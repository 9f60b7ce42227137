import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type FieldErrors, useForm } from 'react-hook-form';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ServiceTime } from '@/model/ServiceTime';
import { showSystemAlert } from '@/platform/systemAlert';
import { nameOfField, type SaverDraft, saverRules } from './saverForm';
import type { SaverDetails } from './seasonRailcards';

type SaverFormProps = {
  initialValues: SaverDraft;
  storeRailcard: (details: SaverDraft) => void;
  onSaveDetails: (details: SaverDetails) => void;
};

/**
 * The form state for a 16-17 Saver. The caller stores each change, and gets the details when they
 * are complete.
 */
export const useSaverForm = ({ initialValues, storeRailcard, onSaveDetails }: SaverFormProps) => {
  const formatMessage = useFormatMessage();
  const form = useForm<SaverDraft>({
    defaultValues: initialValues,
    resolver: zodResolver(saverRules),
    mode: 'onTouched',
    shouldFocusError: false,
  });
  const { subscribe, reset, handleSubmit, setFocus } = form;

  // `initialValues` may lag a letter behind what is being typed, so drafts that came from here are
  // ignored.
  const [ownDrafts] = useState(() => new WeakSet<SaverDraft>());
  const lastValues = useRef(initialValues);
  const store = useEffectEvent((values: SaverDraft) => {
    const draft = { ...values };
    ownDrafts.add(draft);
    storeRailcard(draft);
  });
  useEffect(
    () => subscribe({ formState: { values: true }, callback: ({ values }) => store(values) }),
    [subscribe],
  );
  useEffect(() => {
    const isChanged = initialValues !== lastValues.current;
    lastValues.current = initialValues;
    if (isChanged && !ownDrafts.has(initialValues)) reset(initialValues);
  }, [initialValues, ownDrafts, reset]);

  const showInvalidFields = (errors: FieldErrors<SaverDraft>) => {
    const invalid = saverRules.keyof().options.filter((name) => errors[name]);
    showSystemAlert(
      formatMessage('forms.alert.validationErrorTitle'),
      formatMessage('forms.alert.validationErrorMessageNewLineInputs', {
        inputs: invalid.map(nameOfField).join(', '),
      }),
      [
        {
          text: formatMessage('forms.alert.ok'),
          onPress: () => invalid[0] && setFocus(invalid[0]),
        },
      ],
    );
  };

  const confirm = handleSubmit(
    ({ expiryDate, ...details }) =>
      onSaveDetails({
        ...details,
        expiryDate: ServiceTime.fromDate(expiryDate, true).formatDate(),
      }),
    showInvalidFields,
  );

  return { form, confirm };
};

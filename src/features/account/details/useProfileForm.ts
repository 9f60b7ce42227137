import { useEffect, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import type { CustomerProfile } from '@/services/session/customerProfile';
import { getDraft, getProfileResolver, type ProfileDraft, type ProfileField } from './profileForm';

const none: ReadonlySet<ProfileField> = new Set();

/** The profile as a form whose fields are opened one by one. */
export const useProfileForm = (profile: CustomerProfile) => {
  const saved = getDraft(profile);
  const [edited, setEdited] = useState(none);
  const form = useForm<ProfileDraft>({
    values: saved,
    resolver: getProfileResolver(saved, edited),
    mode: 'onTouched',
  });
  const { control, trigger, formState } = form;
  const draft = useWatch({ control }) as ProfileDraft;
  const { touchedFields } = formState;

  // A confirmation is right or wrong by what it repeats.
  const isEmailRepeated = touchedFields.confirmedEmail;
  const isPasswordRepeated = touchedFields.confirmedPassword;
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever the repeated text changes
  useEffect(() => {
    if (isEmailRepeated) trigger('confirmedEmail');
  }, [draft.email]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever the repeated text changes
  useEffect(() => {
    if (isPasswordRepeated) trigger('confirmedPassword');
  }, [draft.password]);

  return {
    form,
    saved,
    edited,
    isChanged: Object.entries(saved).some(([name, text]) => draft[name as ProfileField] !== text),
    edit: (name: ProfileField) => () => setEdited((before) => new Set(before).add(name)),
    /** Closes every field and shows what is saved. */
    reset: (values = saved) => {
      form.reset(values);
      setEdited(none);
    },
  };
};

import { zodResolver } from '@hookform/resolvers/zod';
import type { Resolver } from 'react-hook-form';
import { z } from 'zod';
import { emailAddress, requiredText } from '@/components/forms/formRules';
import type { MessageId } from '@/i18n/dictionary';
import type { CustomerProfile } from '@/services/session/customerProfile';
import { newPassword } from '../passwordRules';
import type { ProfileChanges } from '../requests';

export interface ProfileDraft {
  readonly email: string;
  readonly confirmedEmail: string;
  readonly password: string;
  readonly confirmedPassword: string;
  readonly telephoneNumber: string;
  readonly title: string;
  readonly firstNames: string;
  readonly surname: string;
}

export type ProfileField = keyof ProfileDraft;

export const getDraft = (profile: Partial<CustomerProfile>): ProfileDraft => ({
  email: profile.email ?? '',
  confirmedEmail: '',
  password: '',
  confirmedPassword: '',
  telephoneNumber: profile.telephoneNumber ?? '',
  title: profile.title ?? '',
  firstNames: profile.firstNames ?? '',
  surname: profile.surname ?? '',
});

/** What is sent to the back end. */
const sent = ['email', 'password', 'telephoneNumber', 'title', 'firstNames', 'surname'] as const;

export const getChanges = (saved: ProfileDraft, draft: ProfileDraft): ProfileChanges => {
  const trimmed = { ...draft, email: draft.email.trim() };
  return Object.fromEntries(
    sent.filter((name) => trimmed[name] !== saved[name]).map((name) => [name, trimmed[name]]),
  );
};

const message = (id: MessageId) => id;

const letters = z.string().regex(/^[A-Za-z -]*$/, message('forms.error.name'));
const phoneNumber = z
  .string()
  .regex(/^[\d*#+]*$/, message('forms.input.phoneNumber.error.notValid'));

/** What is saved already has to break no rule: an account may be older, or made elsewhere. */
const unless =
  (saved: string, rule: z.ZodType) =>
  (text: string, { addIssue }: z.RefinementCtx) => {
    const { error } = text === saved ? {} : rule.safeParse(text);
    for (const issue of error?.issues ?? []) {
      addIssue({ code: 'custom', message: issue.message });
    }
  };

const getRules = (saved: ProfileDraft, draft: ProfileDraft, edited: ReadonlySet<ProfileField>) =>
  z.object({
    email: emailAddress,
    confirmedEmail: edited.has('email')
      ? emailAddress.refine(
          (text) => text === draft.email.trim(),
          message('forms.input.confirmedEmail.error.noMatch'),
        )
      : z.string(),
    password: z.string().superRefine(unless('', newPassword)),
    confirmedPassword: edited.has('password')
      ? requiredText.refine(
          (text) => text === draft.password,
          message('forms.input.password.confirmedPassword.error.noMatch'),
        )
      : z.string(),
    telephoneNumber: z.string().superRefine(unless(saved.telephoneNumber, phoneNumber)),
    title: requiredText,
    firstNames: requiredText.superRefine(unless(saved.firstNames, letters)),
    surname: requiredText.superRefine(unless(saved.surname, letters)),
  });

/** `edited` are the fields that the customer has opened. */
export const getProfileResolver =
  (saved: ProfileDraft, edited: ReadonlySet<ProfileField>): Resolver<ProfileDraft> =>
  (draft, context, options) =>
    zodResolver(getRules(saved, draft, edited))(draft, context, options);

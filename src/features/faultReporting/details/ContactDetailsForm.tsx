import type { Control } from 'react-hook-form';
import {
  ContactNumberField,
  EmailField,
  FirstNamesField,
  SurnameField,
} from '@/components/forms/person/PersonFields';
import { TitleField } from '@/components/forms/person/TitleField';
import type { ContactValues } from './contactRules';

export const ContactDetailsForm = ({ control }: { control: Control<ContactValues> }) => (
  <>
    <TitleField control={control} name="title" />
    <FirstNamesField control={control} name="firstName" />
    <SurnameField control={control} name="surname" />
    <EmailField control={control} name="email" />
    <ContactNumberField control={control} name="contactNumber" required={false} />
  </>
);

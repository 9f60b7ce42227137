import { zodResolver } from '@hookform/resolvers/zod';
import type { ReactNode } from 'react';
import { type DefaultValues, FormProvider, type Resolver, useForm } from 'react-hook-form';
import type { z } from 'zod';
import { useInvalidFieldsAlert } from '@/components/forms/useInvalidFieldsAlert';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ClaimStep } from '../wizard/ClaimStep';

interface TicketFormProps<Rules extends z.ZodObject> {
  title: MessageId;
  rules: Rules;
  /** Every field, in the order in which an alert names what is wrong. */
  initial: DefaultValues<z.input<Rules>>;
  onDone: (details: z.output<Rules>) => void;
  isBusy?: boolean;
  /** Whether Next cannot be pressed yet. */
  isIncomplete?: (details: z.input<Rules>) => boolean;
  /** From `ticketFields`. */
  children: ReactNode;
}

/** A step that asks for what stands on a ticket. */
export const TicketForm = <Rules extends z.ZodObject>({
  title,
  rules,
  initial,
  onDone,
  isBusy,
  isIncomplete,
  children,
}: TicketFormProps<Rules>) => {
  const form = useForm<z.input<Rules>, unknown, z.output<Rules>>({
    defaultValues: initial,
    resolver: zodResolver(rules) as unknown as Resolver<z.input<Rules>, unknown, z.output<Rules>>,
    mode: 'onTouched',
    shouldFocusError: false,
  });
  const showInvalidFields = useInvalidFieldsAlert(form);
  return (
    <FormProvider {...form}>
      <ClaimStep
        title={useFormatMessage()(title)}
        isBusy={isBusy}
        isIncomplete={isIncomplete?.(form.watch())}
        onNext={form.handleSubmit(onDone, showInvalidFields)}
      >
        {children}
      </ClaimStep>
    </FormProvider>
  );
};

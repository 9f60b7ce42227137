import { z } from 'zod';
import { JamCardTypes, PrioritySeatCardReasons } from '@/config/disabilityCards';
import { answer, type Family, readBody } from '../http';

const given = z.string().min(1);
const day = z.string().regex(/^\d\d-\d\d-\d{4}$/);
const contactType = z.literal('enquiry');
const reasons: readonly string[] = Object.values(PrioritySeatCardReasons);

const card = z.discriminatedUnion('cardType', [
  z.strictObject({
    contactType,
    cardType: z.literal('jam-card'),
    jamCardType: z.enum(Object.values(JamCardTypes)),
  }),
  z.strictObject({
    contactType,
    cardType: z.literal('hidden-disabilities-sunflower-lanyard'),
  }),
  z.strictObject({
    contactType,
    cardType: z.literal('kv-priority-seat-card'),
    medicalCondition: z.enum(['temporary', 'permanent']).optional(),
    dateOfBirth: day.optional(),
    dateOfRecovery: day.optional(),
    dueDate: day.optional(),
    infantDateOfBirth: day.optional(),
    applicationReason: given.refine((text) =>
      text.split(',').every((reason) => reasons.includes(reason)),
    ),
    marketingForDisabled: z.boolean(),
    marketingUpdates: z.boolean(),
  }),
]);

const application = z.object({
  params: z.strictObject({
    formType: z.literal('complaint'),
    classification: z.literal('complaint'),
    source: z.literal('vandro'),
    caseDetails: card,
    personalDetails: z.strictObject({
      title: z.enum(['Mr', 'Mrs', 'Miss', 'Ms', 'Dr', 'Mx', '']),
      firstName: given,
      lastName: given,
      addressLine1: given,
      addressLine2: z.string().optional(),
      town: given,
      county: z.string().optional(),
      postCode: given,
      contactNumber: given,
      email: z.email(),
    }),
  }),
});

/** Applications for cards that disabled passengers show to staff. */
export const cardSchemes: Family = (api, world) => {
  api.post('/travel-assist/priority-card', async (c) => {
    const { params } = await readBody(c, application);
    return answer(c, { webformResult: { caseSysid: world.cases.open(params).id } });
  });
};

import { z } from 'zod';
import type { PlannerParameters } from '@/features/planner/planParameters';
import { ServiceTime } from '@/model/ServiceTime';

/** What is not of its stated form is left out; the rest of the journey still counts. */
const given = <Schema extends z.ZodType>(schema: Schema) =>
  schema.optional().catch(() => undefined);

const code = z.string().regex(/^\w{1,20}$/);
const dateTime = z.string().refine((text) => new ServiceTime(text).isValid);
const plannedTime = z.object({
  rangeStart: given(dateTime),
  arriveDepart: given(z.enum(['Arrive', 'Depart'])),
});

const plannerParameters = z.object({
  // Kept whatever they hold: the planner must know that the link named a station it cannot find.
  origin: given(z.string()),
  destination: given(z.string()),
  ticketType: given(z.string().max(40)),
  adults: given(z.int().nonnegative()),
  children: given(z.int().nonnegative()),
  railcards: given(z.array(code)),
  railcard: given(code),
  promoCode: given(z.string().max(40)),
  outward: given(plannedTime),
  return: given(plannedTime),
  openReturn: given(z.boolean()),
  season: given(
    z.object({
      startDate: given(dateTime),
      endDate: given(dateTime),
      demographic: given(z.enum(['Adult', 'Child'])),
      ticketTypes: given(z.array(code)),
    }),
  ),
});

/** The journey of a link, which comes as JSON text; an unreadable one is none. */
export const readPlannerLink = (text: unknown): PlannerParameters => {
  try {
    const journey = plannerParameters.safeParse(JSON.parse(`${text}`)).data ?? {};
    return Object.fromEntries(Object.entries(journey).filter(([, value]) => value !== undefined));
  } catch {
    return {};
  }
};

import { OPERATOR_NAMES_TO_CODES } from '@/config/operators';

export type Route = { code: string; description: string; operator?: string };

export const anyRoute: Route = { code: '00000', description: 'ANY PERMITTED' };

/** Cheaper tickets that are only valid on one operator's trains. */
const operatorRoutes = Object.entries(OPERATOR_NAMES_TO_CODES)
  .sort(([, one], [, other]) => (one < other ? -1 : 1))
  .map(
    ([name, operator], index): Route => ({
      code: String(300 + index).padStart(5, '0'),
      description: `${name.replace(/ Trains$/, '').toUpperCase()} TRAINS ONLY`,
      operator,
    }),
  );

export const routes: readonly Route[] = [anyRoute, ...operatorRoutes];

export const routeByCode = (code: string) => routes.find((route) => route.code === code);

export const routeOfOperator = (operator: string) =>
  operatorRoutes.find((route) => route.operator === operator);

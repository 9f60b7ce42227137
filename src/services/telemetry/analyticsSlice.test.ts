import { AnalyticsPurchaseTrigger } from '@/config/analyticsNames';
import {
  analyticsSlice,
  removePurchaseTicketsWithTriggers,
  resetPurchaseTicketTriggerAndTicketsWithTriggers,
  setPurchaseTicketsWithTriggers,
  setPurchaseTicketTrigger,
} from './analyticsSlice';

const { BEST_FARE_FINDER, JOURNEY_PLANNER, REORDER_TICKET } = AnalyticsPurchaseTrigger;

test('tickets keep the entry point they were last chosen from', () => {
  const steps = [
    [removePurchaseTicketsWithTriggers(['1']), null],
    [
      setPurchaseTicketsWithTriggers({ 1: JOURNEY_PLANNER, 2: JOURNEY_PLANNER }),
      { 1: JOURNEY_PLANNER, 2: JOURNEY_PLANNER },
    ],
    [
      setPurchaseTicketsWithTriggers({ 2: REORDER_TICKET }),
      { 1: JOURNEY_PLANNER, 2: REORDER_TICKET },
    ],
    [removePurchaseTicketsWithTriggers(['1', '2']), {}],
    [resetPurchaseTicketTriggerAndTicketsWithTriggers(), null],
  ] as const;

  let state = analyticsSlice.reducer(undefined, setPurchaseTicketTrigger(BEST_FARE_FINDER));
  expect(state.purchaseTicketTrigger).toBe(BEST_FARE_FINDER);
  for (const [action, triggers] of steps) {
    state = analyticsSlice.reducer(state, action);
    expect(state.purchaseTicketsWithTriggers).toEqual(triggers);
  }
  expect(state.purchaseTicketTrigger).toBe(JOURNEY_PLANNER);
});

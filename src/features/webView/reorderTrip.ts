/*
 * Reads a fare from a page's message, adds it to the order and then either opens the delivery step
 * or reports the failure.
 */
import { AnalyticsPurchaseTrigger } from '@/config/analyticsNames';
import { Routes } from '@/config/routes';
import type { AdditionFailure } from '@/features/order/additionFailure';
import { addToOrder } from '@/features/order/addToOrder';
import { type BackEndRecord, isRecord } from '@/model/build';
import { SelectedService } from '@/model/journeyPlan/SelectedService';
import { navigate } from '@/services/navigation';

/**
 * Stands in for a missing or malformed level, so that the nested reads below end in undefined
 * instead of throwing.
 */
const asRecord = (value: unknown): BackEndRecord => (isRecord(value) ? value : {});

/** Orders the trip in a page's message again and opens the delivery step. */
export const reorderTrip = async (
  data: BackEndRecord,
  onFailure: (failure: AdditionFailure) => void,
) => {
  const { season, fareOnly } = asRecord(asRecord(asRecord(data.params).trip).fares);
  // A season wins if both kinds are present.
  const { id } = asRecord(season ?? fareOnly);
  // Without an id there is nothing to order, and the message is dropped without calling onFailure.
  if (!id) {
    return;
  }
  const { order, failure } = await addToOrder({
    outboundService: new SelectedService(season ? { fare: { id }, isSeason: true } : {}),
    fareOnly: `${id}`,
    trigger: AnalyticsPurchaseTrigger.REORDER_WEB_VIEW,
  });
  // A result with neither a failure nor an order leaves the customer on the page.
  if (failure) {
    onFailure(failure);
  } else if (order) {
    navigate(Routes.PLAN, { screen: Routes.PLAN_DELIVERY });
  }
};

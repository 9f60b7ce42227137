type Identifier = string | number;

/** A planned journey as plain data, which can be saved; `new Journey(record)` reads it. */
export interface JourneyRecord {
  readonly id?: string;
}

/** The journeys of one trip for which assistance is booked. */
export interface SelectedAssistanceJourney {
  /** The trip's id. */
  readonly serviceId: Identifier;
  readonly outwardFareId?: Identifier;
  readonly returnFareId?: Identifier;
  readonly outboundJourney: JourneyRecord | null;
  readonly returnJourney: JourneyRecord | null;
}

interface ServiceWithJourney {
  readonly journey?: JourneyRecord | null;
}

/** One trip of the order, with the services that the customer chose for it. */
export interface AssistanceOrderService {
  readonly id: Identifier;
  readonly outwardFareId?: Identifier;
  readonly returnFareId?: Identifier;
  readonly outboundService?: ServiceWithJourney | null;
  readonly returnService?: ServiceWithJourney | null;
}

export const getInitialJourneySelection = (selected: readonly SelectedAssistanceJourney[]) =>
  selected
    .flatMap(({ outboundJourney, returnJourney }) => [outboundJourney?.id, returnJourney?.id])
    .filter((id) => id !== undefined);

/** The selected journeys that are still among the services. */
export const filterSelectedJourneys = (
  ids: readonly string[],
  services: readonly AssistanceOrderService[],
): SelectedAssistanceJourney[] => {
  const pick = (service?: ServiceWithJourney | null) => {
    const journey = service?.journey;
    return journey?.id !== undefined && ids.includes(journey.id) ? { ...journey } : null;
  };
  return services
    .map(({ id, outwardFareId, returnFareId, outboundService, returnService }) => ({
      serviceId: id,
      outwardFareId,
      returnFareId,
      outboundJourney: pick(outboundService),
      returnJourney: pick(returnService),
    }))
    .filter(({ outboundJourney, returnJourney }) => outboundJourney || returnJourney);
};

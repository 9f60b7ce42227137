/** The train-location service knows no train near the phone. */
export class SignalBoxEmptyResponse extends Error {
  override readonly name = 'SignalBoxEmptyResponse';

  constructor(readonly request?: unknown) {
    super('No trains found');
  }
}

/** The train-location service did not answer, or refused. */
export class SignalBoxError extends Error {
  override readonly name = 'SignalBoxError';

  constructor(readonly initialError: unknown) {
    super((initialError instanceof Error && initialError.message) || 'SignalBoxError');
  }
}

/** None of the trains near the phone could be looked up. */
export class GetTrainRIDError extends Error {
  override readonly name = 'GetTrainRIDError';
  readonly initialError = {};

  constructor(lookups: number) {
    super(`Error getting train RID failed ${lookups} requests `);
  }
}

/** The phone's position is not known. */
export class GeolocationError extends Error {}

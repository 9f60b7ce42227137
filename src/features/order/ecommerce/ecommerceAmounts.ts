export const CURRENCY = 'gbp';

export const toPounds = (pence: number) => Math.round(pence) / 100;

/** For builders whose input may be incomplete: a payload that cannot be built is none. */
export const orNothing =
  <Given extends readonly unknown[], Payload>(build: (...given: Given) => Payload) =>
  (...given: Given): Payload | undefined => {
    try {
      return build(...given);
    } catch {
      return undefined;
    }
  };

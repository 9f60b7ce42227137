export const CURRENCY = 'gbp';

export const toPounds = (pence: number) => Math.round(pence) / 100;

/** Makes a builder return undefined instead of throwing when its input is incomplete. */
export const orNothing =
  <Given extends readonly unknown[], Payload>(build: (...given: Given) => Payload) =>
  (...given: Given): Payload | undefined => {
    try {
      return build(...given);
    } catch {
      return undefined;
    }
  };

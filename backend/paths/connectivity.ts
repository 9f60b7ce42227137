import type { Family } from '../http';

/** What a phone asks to learn whether the internet can be reached. No headers are needed. */
export const connectivity: Family = (api) => {
  api.get('/generate_204', (c) => c.body(null, 204));
};

import type { Family } from '../http';

/** The request with which a phone checks its internet connection. It needs no headers. */
export const connectivity: Family = (api) => {
  api.get('/generate_204', (c) => c.body(null, 204));
};

import type { Family } from '../../http';
import { plainPage } from './plainPage';

/** Where the operator of car parks sells its spaces. */
export const carParks: Family = (api) => {
  api.get('/outside/car-parks', (c) =>
    c.html(plainPage('Buy parking', `Car parks near ${c.req.query('location_search') ?? 'you'}`)),
  );
};

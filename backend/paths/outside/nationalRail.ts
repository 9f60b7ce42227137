import { type Family, Refusal } from '../../http';
import { type RestrictionCode, restrictions } from '../../world/fares/restrictions';
import { plainPage } from './plainPage';

/** The public pages on when a ticket may be used, and on help for disabled passengers. */
export const nationalRail: Family = (api) => {
  /** A fare's `restriction` names its page. */
  api.get('/outside/national-rail/restrictions/:code', (c) => {
    const restriction = restrictions[c.req.param('code') as RestrictionCode];
    if (!restriction) {
      throw new Refusal(404, 'There is no such restriction.');
    }
    return c.html(plainPage(restriction.title, restriction.text));
  });

  api.get('/outside/national-rail/passenger-assist', (c) =>
    c.html(plainPage('Passenger Assist', 'How to book help on any train.')),
  );
  api.get('/outside/stores/:store/passenger-assist', (c) =>
    c.html(plainPage('Passenger Assist', 'The app with which help is booked.')),
  );
};

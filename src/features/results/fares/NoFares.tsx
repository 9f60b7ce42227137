import { NothingFound } from '../NothingFound';

export const NoFares = () => (
  <NothingFound
    title="planScreen.results.noFirstClassResults"
    text="planScreen.results.noFirstClassResultsMore"
  />
);

/*
 * Fills `NothingFound` with the messages for a search without results.
 */
import { NothingFound } from './NothingFound';

export const NoServices = () => (
  <NothingFound title="planScreen.results.noResults" text="planScreen.results.noResultsMore" />
);

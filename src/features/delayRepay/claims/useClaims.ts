import { useCallback, useEffect, useRef, useState } from 'react';
import type { DRClaimSortBy, DRClaimStatus, DRClaimType } from '@/config/delayRepay';
import type { DelayRepayClaim } from '../drafts/claimDraft';
import { type DRClaimsPage, getPreviousClaims } from '../requests';

/** The choices in force. */
export interface ClaimsSelection {
  readonly claimTypes: readonly DRClaimType[];
  readonly statuses: readonly DRClaimStatus[];
  readonly sortBy: DRClaimSortBy;
}

interface Loaded {
  readonly claims: readonly DelayRepayClaim[];
  readonly pagination?: DRClaimsPage['pagination'];
  readonly isLoading: boolean;
  /** Whether the first page is being read in place of all others. */
  readonly isRefreshing: boolean;
  /** What could not be read: a page, or without its number the first one in place of all others. */
  readonly failed?: { readonly page?: number };
}

const nothing: Loaded = { claims: [], isLoading: false, isRefreshing: false };

/** A claim made meanwhile moves another from the end of one page to the next. */
const join = (claims: readonly DelayRepayClaim[], more: readonly DelayRepayClaim[]) => [
  ...new Map([...claims, ...more].map((claim) => [`${claim.id}`, claim])).values(),
];

/** Reads the customer's claims page by page. For other choices or another customer, mount it anew. */
export const useClaims = (customerId: string | number, selection: ClaimsSelection) => {
  const [loaded, setLoaded] = useState<Loaded>({ ...nothing, isLoading: true });
  const [{ claimTypes, statuses, sortBy }] = useState(selection);
  const latest = useRef<symbol>(undefined);

  /** Without a page, the first one replaces the list. The answer to an earlier load is dropped. */
  const load = useCallback(
    async (page?: number) => {
      const own = Symbol('load');
      latest.current = own;
      const isRefreshing = page === undefined;
      setLoaded(({ claims, pagination }) => ({
        claims,
        pagination,
        isLoading: true,
        isRefreshing,
      }));
      const settle = (change: (before: Loaded) => Loaded) => {
        if (latest.current === own) {
          latest.current = undefined;
          setLoaded((before) => ({ ...change(before), isLoading: false, isRefreshing: false }));
        }
      };
      try {
        const { result, pagination } = await getPreviousClaims(
          customerId,
          claimTypes,
          statuses,
          sortBy,
          page,
        );
        settle(({ claims }) => ({
          ...nothing,
          claims: isRefreshing ? result : join(claims, result),
          pagination,
        }));
      } catch {
        settle((before) => ({ ...before, failed: { page } }));
      }
    },
    [customerId, claimTypes, statuses, sortBy],
  );

  useEffect(() => {
    load(1);
    return () => {
      latest.current = undefined;
    };
  }, [load]);

  const { pagination, failed } = loaded;
  return {
    ...loaded,
    refresh: useCallback(() => load(), [load]),
    retry: () => load(failed?.page),
    loadMore: () => {
      // The list may ask twice before it is drawn again, and after a failure it would ask without end.
      if (latest.current === undefined && !failed && pagination?.moreResultsAvailable !== false) {
        load((pagination?.page ?? 0) + 1);
      }
    },
  };
};

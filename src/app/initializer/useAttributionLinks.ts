import { useEffect } from 'react';
import { attribution, type OpenedLink } from '@/platform/vendors/attribution';
import { navigationReference } from '@/services/navigation';
import { loadLaterCode } from '../useLaterCode';

const whenThereAreScreens = (work: () => void) => {
  if (navigationReference.isReady()) {
    work();
    return;
  }
  const stopWaiting = navigationReference.addListener('ready', () => {
    stopWaiting();
    work();
  });
};

const follow = async ({ error, params }: OpenedLink) => {
  if (!error && params) {
    const { routeLink } = await loadLaterCode();
    whenThereAreScreens(() => routeLink(params));
  }
};

/** Links of the attribution service lead to their screens. */
export const useAttributionLinks = () => {
  useEffect(
    () =>
      attribution.subscribeToLinks((link) => {
        follow(link).catch(() => {});
      }),
    [],
  );
};

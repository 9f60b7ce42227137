import { useFormatMessage } from '@/i18n/useFormatMessage';

/** What a screen reader adds to a link: where it leads. */
export const useLinkHint = (url?: string, destination?: string) =>
  useFormatMessage()('link.hint', {
    withDestination: !!destination,
    destination,
    withUrl: !!url,
    url,
  });

import { FirebaseRemoteConfig } from '@/config/remoteConfig';
import { useFirebaseRemoteConfig } from '@/services/remoteConfig';

/** What the operator tells every customer, as it is published. */
export interface PromotionalMessage {
  /** Higher for a newer message. */
  readonly msgNumber: number;
  readonly messageTitle: string;
  /** HTML, as is `secondaryCopy`. */
  readonly primaryCopy: string;
  readonly primaryImage?: string;
  /** What a screen reader says for the picture. */
  readonly primaryImageText?: string;
  readonly secondaryImage?: string;
  readonly secondaryImageText?: string;
  readonly secondaryCopy?: string;
  /** On the button, which is missing without it. */
  readonly ctaCopy?: string;
  /** A web address, a route, or "route|screen". */
  readonly ctaLink?: string;
  readonly ctaWebLink?: boolean;
  readonly ctaLinkParams?: object;
  /** London time, "yyyy-MM-dd HH:mm:ss". */
  readonly displayWindow?: { readonly start: string; readonly end: string };
  /** Shows at every start. */
  readonly isForceMessage?: boolean;
  /** Shows even after a newer message. */
  readonly forceReplace?: boolean;
  /** Shows again after so many starts, or days. */
  readonly displayFrequency?: { readonly coldStarts?: number; readonly days?: number };
}

/** Null for a message that lacks what every message has. */
export const usePromotionalMessage = (): PromotionalMessage | null => {
  const published = useFirebaseRemoteConfig(FirebaseRemoteConfig.PROMOTIONAL_MESSAGE, 'object');
  return published?.messageTitle && published.primaryCopy && published.msgNumber
    ? (published as unknown as PromotionalMessage)
    : null;
};

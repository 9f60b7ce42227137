import { FirebaseRemoteConfig } from '@/config/remoteConfig';
import { useFirebaseRemoteConfig } from '@/services/remoteConfig';

/** The operator's message to all customers, as published in the remote configuration. */
export interface PromotionalMessage {
  /** Newer messages have higher numbers. */
  readonly msgNumber: number;
  readonly messageTitle: string;
  /** HTML, like `secondaryCopy`. */
  readonly primaryCopy: string;
  readonly primaryImage?: string;
  /** The picture's accessibility label. */
  readonly primaryImageText?: string;
  readonly secondaryImage?: string;
  readonly secondaryImageText?: string;
  readonly secondaryCopy?: string;
  /** The button's label. Without it there is no button. */
  readonly ctaCopy?: string;
  /** A web address, a route or "route|screen". */
  readonly ctaLink?: string;
  readonly ctaWebLink?: boolean;
  readonly ctaLinkParams?: object;
  /** London time, "yyyy-MM-dd HH:mm:ss". */
  readonly displayWindow?: { readonly start: string; readonly end: string };
  /** Shows the message at every start. */
  readonly isForceMessage?: boolean;
  /** Shows the message even after a newer one. */
  readonly forceReplace?: boolean;
  /** Shows the message again after this many starts or days. */
  readonly displayFrequency?: { readonly coldStarts?: number; readonly days?: number };
}

/** Null if required fields are missing. */
export const usePromotionalMessage = (): PromotionalMessage | null => {
  const published = useFirebaseRemoteConfig(FirebaseRemoteConfig.PROMOTIONAL_MESSAGE, 'object');
  return published?.messageTitle && published.primaryCopy && published.msgNumber
    ? (published as unknown as PromotionalMessage)
    : null;
};

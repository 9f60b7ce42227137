import type { SentFile } from './cases';

export type Review = {
  readonly reviewText: string;
  readonly event: string;
  readonly doNotReply: 'true' | 'false';
  readonly email?: string;
  readonly orderId?: string;
  readonly images: readonly SentFile[];
};

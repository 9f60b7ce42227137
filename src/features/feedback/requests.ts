import type { FileRecord } from '@/components/filePicker/fileRecords';
import { postFiles } from '@/services/files/postFiles';
import type { FeedbackEvent } from './feedbackParameters';

export interface Review {
  readonly reviewText: string;
  readonly deviceName: string;
  readonly os: string;
  readonly osVersion: string;
  readonly appVersion: string;
  /** Such as "390x844". */
  readonly screenSize: string;
  readonly systemFontScale: string;
  readonly buildNumber: number;
  readonly isDarkMode: boolean;
  readonly isAuthenticated: boolean;
  /** London time; empty if unknown. */
  readonly firstInstallDate: string;
  readonly event: FeedbackEvent;
  readonly doNotReply: boolean;
  readonly email?: string;
  readonly customerId?: number;
  readonly orderId?: string;
  readonly images: readonly FileRecord[];
}

export const postRating = (review: Review) =>
  postFiles('/review-gateway/add-review', { ...review });

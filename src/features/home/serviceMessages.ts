import { BannerType } from '@/config/home';
import { isSameId } from '@/model/build';

/** A message from the back end about a disruption or other news. */
export interface ServiceMessage {
  readonly id: string | number;
  readonly lastUpdated: string;
  readonly messageType: string;
  readonly severity: number;
  readonly title?: string;
  /** HTML. */
  readonly summary?: string;
}

/**
 * The version of a message that the customer hid. Once saved and restored, its time is a `Date`.
 */
export interface HiddenMessage {
  readonly id: ServiceMessage['id'];
  readonly lastUpdated: string | Date;
}

export const isInfoMessage = ({ messageType }: Pick<ServiceMessage, 'messageType'>) =>
  messageType === BannerType.MARKETING;

const isDisruptionOf =
  (wanted: number) =>
  ({ messageType, severity }: Pick<ServiceMessage, 'messageType' | 'severity'>) =>
    messageType === BannerType.DISRUPTION && severity === wanted;

export const isWarningMessage = isDisruptionOf(0);
export const isAttentionMessage = isDisruptionOf(1);

export const isMessageHidden = (id: ServiceMessage['id'], hidden?: readonly HiddenMessage[]) =>
  hidden?.some((message) => isSameId(message.id, id)) ?? false;

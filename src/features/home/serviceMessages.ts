import { BannerType } from '@/config/home';

/** A notice of the back end, disruption or news. */
export interface ServiceMessage {
  readonly id: string | number;
  readonly lastUpdated: string;
  readonly messageType: string;
  readonly severity: number;
}

/** A message as it was when the customer hid it; after a restart its time is a date. */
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
  hidden?.some((message) => message.id === id) ?? false;

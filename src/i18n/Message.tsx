import type { MessageId } from './dictionary';
import type { MessageValues } from './formatMessage';
import { useFormatMessage } from './useFormatMessage';

/** A text inside the text element around it. */
export const Message = ({ id, values }: { id: MessageId; values?: MessageValues }) => (
  <>{useFormatMessage()(id, values)}</>
);

import { Pressable } from 'react-native';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { InfoQorbsIcon } from '@/theme/icons/tickets';
import { scaled } from './ticketFace';

/** Leads from a ticket to its page of information. */
export const InformationControl = ({ onPress }: { onPress: () => void }) => {
  const label = useFormatMessage()('qorbs.coupon.info.sr');
  return (
    <Pressable role="button" aria-label={label} hitSlop={10} onPress={onPress}>
      <InfoQorbsIcon width={scaled(34)} height={scaled(34)} color="#000" />
    </Pressable>
  );
};

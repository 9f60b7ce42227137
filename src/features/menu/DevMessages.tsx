import { Pressable } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { ServiceTime } from '@/model/ServiceTime';
import { getDevMessages } from '@/services/settings/settingsSlice';
import { useDevMessages } from '@/services/settings/useDevMessages';
import { shallowEqual, useSelector } from '@/store/hooks';
import { Delete } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { DevCard } from './DevCard';

export const DevMessages = () => {
  const { semantic } = useTheme();
  const messages = useSelector(getDevMessages, shallowEqual) ?? [];
  const { deleteAllDevMessages } = useDevMessages();

  return (
    <DevCard
      title="Dev log"
      subtitle="Latest messages from internal log"
      action={
        <Pressable
          role="button"
          aria-label="Delete all messages"
          hitSlop={15}
          onPress={deleteAllDevMessages}
        >
          <Delete width={24} height={24} color={semantic.icon.primary} />
        </Pressable>
      }
    >
      {messages.map(({ message, timestamp }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: counted from the oldest, which keeps its number
        <Entry key={`${timestamp} ${messages.length - index}`}>
          <Time>{ServiceTime.fromTimestamp(timestamp).format('HH:mm:ss d MMM')}</Time>
          <Bubble>
            <Message selectable>{message}</Message>
          </Bubble>
        </Entry>
      ))}
    </DevCard>
  );
};

const Entry = styled.View(({ theme }) => ({ gap: theme.margins.xs }));

const Time = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm2,
}));

const Bubble = styled.View(({ theme }) => ({
  padding: theme.paddings.sm,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.app,
}));

const Message = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.sm4,
}));

import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Caret } from '@/theme/icons/controls';
import { ICCap } from '@/theme/icons/tickets';
import { styled } from '@/theme/styled';
import { Text } from './seasonElements';

/** Opens the information about weekly capping with contactless cards. */
export const WeeklyCapping = ({ onPress }: { onPress: () => void }) => (
  <Row role="button" onPress={onPress}>
    <ICCap width={26} height={26} />
    <Title>
      <Text $isStrong>{useFormatMessage()('planScreen.results.season.cap.title')}</Text>
    </Title>
    <Caret width={22} height={22} />
  </Row>
);

const Row = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  minHeight: 54,
  paddingHorizontal: theme.paddings.sm,
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
}));

const Title = styled.View({ flex: 1 });

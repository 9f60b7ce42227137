import type { ViewProps } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { QorbsClassType } from '@/config/qorbs';
import { styled } from '@/theme/styled';

/** Shows a class by its code. */
export const TicketClassBadge = ({
  classType = QorbsClassType.STANDARD,
  ...props
}: ViewProps & { classType?: string }) => {
  const isFirst = classType === QorbsClassType.FIRST_CLASS;
  return (
    <Pill {...props} $isFirst={isFirst}>
      <Code $isFirst={isFirst}>{classType.toUpperCase()}</Code>
    </Pill>
  );
};

const Pill = styled.View<{ $isFirst: boolean }>(({ theme, $isFirst }) => {
  const { firstClassBadgeColor, classBadgeColor } = theme.planScreen.results;
  return {
    alignSelf: 'center',
    paddingVertical: theme.paddings.xs,
    paddingHorizontal: theme.paddings.sm2,
    borderRadius: theme.radius.lg6,
    backgroundColor: $isFirst ? firstClassBadgeColor : classBadgeColor,
  };
});

/** The backgrounds are the same in the light and the dark scheme. */
const Code = styled(BaseText)<{ $isFirst: boolean }>(({ theme, $isFirst }) => ({
  color: $isFirst ? '#212529' : '#ffffff',
  fontSize: theme.fontSizes.sm4,
  fontWeight: 600,
}));

import { BaseText } from '@/components/text/BaseText';
import { WalletTicketStatus } from '@/config/orders';
import { QorbExpireStatus } from '@/config/qorbs';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';

interface StatusBadgeProps {
  status?: QorbExpireStatus | WalletTicketStatus;
  badgeColor: string;
  badgeTextColor: string;
}

const unmarked: readonly unknown[] = [
  undefined,
  WalletTicketStatus.ACTIVE,
  QorbExpireStatus.ACTIVE,
  QorbExpireStatus.NOT_READY,
];

/** Marks tickets that need attention or are over. */
export const StatusBadge = ({ status, badgeColor, badgeTextColor }: StatusBadgeProps) => {
  const formatMessage = useFormatMessage();
  if (!status || unmarked.includes(status)) {
    return null;
  }
  return (
    <Pill $color={badgeColor}>
      <Label $color={badgeTextColor}>
        {formatMessage(asMessageId(`ticketsScreen.qorbItem.badge.${status.toLowerCase()}`))}
      </Label>
    </Pill>
  );
};

const Pill = styled.View<{ $color: string }>(({ theme, $color }) => ({
  paddingVertical: theme.paddings.xxs,
  paddingHorizontal: theme.paddings.sm,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: $color,
}));

const Label = styled(BaseText)<{ $color: string }>(({ theme, $color }) => ({
  color: $color,
  fontSize: theme.fontSizes.sm3,
  fontWeight: 600,
}));

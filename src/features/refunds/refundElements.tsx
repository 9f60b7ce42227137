import { Card } from '@/components/layout/Card';
import { KeyValueListItem } from '@/components/layout/KeyValueListItem';
import { PageLinkText } from '@/components/modals/PageLinkText';
import { TypeScaleKey } from '@/components/text/typesScale';
import { Pill, PillText } from '@/features/results/season/seasonElements';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getPriceUtil } from '@/model/price';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

/** Writes pence as pounds, such as "£12.30". */
export const useFormatAmount = () => {
  const formatMessage = useFormatMessage();
  return (pence: number) =>
    formatMessage('menuScreen.refunds.amount', { amount: getPriceUtil(pence) });
};

export const RefundCard = styled(Card)(({ theme }) => ({ gap: theme.margins.sm2 }));

export const InfoPanel = styled.View(({ theme: { semantic, margins, paddings } }) => ({
  gap: margins.sm,
  padding: paddings.sm,
  borderRadius: semantic.radius.m,
  backgroundColor: semantic.background.banner.infoTransparent,
}));

export const ViewItemBorder = styled.View(({ theme }) => ({
  height: 1,
  backgroundColor: theme.semantic.line.primary,
}));

export const ClassBadge = ({ isFirstClass }: { isFirstClass: boolean }) => {
  const colours = useTheme().semantic.background.badge.class;
  return (
    <Pill $color={isFirstClass ? colours.first : colours.standard}>
      <PillText>
        {useFormatMessage()(
          `menuScreen.refunds.ticket.${isFirstClass ? 'firstClass' : 'standardClass'}`,
        )}
      </PillText>
    </Pill>
  );
};

interface AmountRowProps {
  label: string;
  /** Pence, or the text itself. */
  amount: number | string;
  variant?: TypeScaleKey;
  color?: string;
  testId?: string;
}

export const AmountRow = ({
  label,
  amount,
  variant = TypeScaleKey.bodyMedium,
  color,
  testId,
}: AmountRowProps) => {
  const formatAmount = useFormatAmount();
  return (
    <KeyValueListItem
      property={label}
      propertyVariant={variant}
      propertyColor={color}
      value={typeof amount === 'number' ? formatAmount(amount) : amount}
      valueVariant={variant === TypeScaleKey.bodyMedium ? TypeScaleKey.titleMedium : variant}
      valueColor={color}
      valueTestID={testId}
    />
  );
};

export const RefundPageLink = styled(PageLinkText)(({ theme }) => ({
  color: theme.semantic.text.primary,
}));

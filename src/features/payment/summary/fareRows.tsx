import type { ReactNode } from 'react';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { FareOrder } from '@/model/order/FareOrder';
import { Caret } from '@/theme/icons/controls';
import { AccountFilled } from '@/theme/icons/menu';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { Railcards } from './Railcards';
import { Price, SummaryText } from './summaryElements';

/** Who travels with a fare, the railcards, and the price. */
export const PassengersRow = ({ fare, isSeason }: { fare: FareOrder; isSeason?: boolean }) => {
  const formatMessage = useFormatMessage();
  const { secondary } = useTheme().semantic.icon;
  const adults = fare.adults();
  const children = fare.children();
  return (
    <Row>
      <Passengers>
        <AccountFilled width={20} height={20} color={secondary} />
        <Lines>
          {adults > 0 && (
            <SummaryText>{formatMessage('orderSummary.adults', { count: adults })}</SummaryText>
          )}
          {children > 0 && (
            <SummaryText>{formatMessage('orderSummary.children', { count: children })}</SummaryText>
          )}
        </Lines>
      </Passengers>
      <Railcards tickets={fare.tickets} isSilentWithout={isSeason} />
      <Price pence={fare.getTotalPrice()} />
    </Row>
  );
};

interface MoreInfoRowProps {
  /** What the screen reader says before "tap for more information". */
  infoValue?: string;
  onPress: () => void;
  children: ReactNode;
}

export const MoreInfoRow = ({ infoValue, onPress, children }: MoreInfoRowProps) => {
  const formatMessage = useFormatMessage();
  const { secondary } = useTheme().semantic.icon;
  return (
    <PressableRow
      role="button"
      aria-label={formatMessage('planScreen.basket.fareCard.infoBtn.sr', { infoValue })}
      hitSlop={{ top: 6, bottom: 6 }}
      onPress={onPress}
    >
      <Lines>{children}</Lines>
      <Caret width={18} height={18} color={secondary} />
    </PressableRow>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.margins.sm,
}));

const Passengers = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs,
}));

const Lines = styled.View({ flexShrink: 1 });

const PressableRow = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.margins.sm,
  minHeight: 32,
}));

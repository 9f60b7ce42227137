import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Collapsible } from '@/components/tabs/Collapsible';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getFormattedPrice } from '@/model/price';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { ChangeoverClassOption } from '../changeoverRecords';
import { TicketChangeoverCalculation } from '../money/TicketChangeoverCalculation';
import { TicketClassBadge } from '../ticketBrief/TicketClassBadge';

type TicketClassOptionsItemProps = Pick<
  ChangeoverClassOption,
  'classType' | 'changeoverCalculation'
> & {
  isLoading: boolean;
  isDisabled: boolean;
  onPricePress: (classType: ChangeoverClassOption['classType'], isRefund: boolean) => void;
};

/** What a new ticket in one class comes to. */
export const TicketClassOptionsItem = ({
  classType,
  changeoverCalculation,
  isLoading,
  isDisabled,
  onPricePress,
}: TicketClassOptionsItemProps) => {
  const formatMessage = useFormatMessage();
  const { title } = useTheme().semantic.text;
  const isRefund = changeoverCalculation.payDifference < 0;
  const price = getFormattedPrice(Math.abs(changeoverCalculation.payDifference));
  const refund = isRefund ? formatMessage('changeover.options.results.ticket.refund') : undefined;
  const className = formatMessage(`changeover.options.results.ticket.${classType}.sr`);
  return (
    <Column>
      <Row>
        <TicketClassBadge accessible role="group" aria-label={className} classType={classType} />
        <Price>
          {refund && <Refund>{refund}</Refund>}
          <PrimaryButton
            fullWidth={false}
            iconEnd={Caret}
            iconSize={14}
            loading={isLoading}
            disabled={isLoading || isDisabled}
            aria-label={[className, refund, price].filter(Boolean).join(', ')}
            onPress={() => onPricePress(classType, isRefund)}
          >
            {price}
          </PrimaryButton>
        </Price>
      </Row>
      <Collapsible
        heading={formatMessage('changeover.options.results.title.calculation')}
        headingLabelColor={title}
        headingIconColor={title}
        hasBorders={false}
        headingMedium
        leftIcon
        centerHeading={false}
        leftHeading
      >
        <TicketChangeoverCalculation {...changeoverCalculation} />
      </Collapsible>
    </Column>
  );
};

const Column = styled.View(({ theme }) => ({ gap: theme.margins.sm }));

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  justifyContent: 'space-between',
  gap: theme.margins.sm,
}));

const Price = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const Refund = styled(BaseText)(({ theme }) => ({
  paddingVertical: theme.paddings.xxs,
  paddingHorizontal: theme.paddings.sm,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.badge.positive,
  color: theme.semantic.text.positiveBold,
  fontSize: theme.fontSizes.sm4,
  overflow: 'hidden',
}));

import { RailcardIcon } from '@/components/layout/RailcardIcon';
import { VariantText } from '@/components/text/VariantText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { TicketOrder } from '@/model/order/TicketOrder';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

/** Writes the smartcard's 18 digits in groups; empty if the text has fewer. */
const formatISRN = (text: string) =>
  (/\d{18}/.exec(text)?.[0] ?? '').replace(/(\d{6})(\d{4})(\d{4})(\d{4})/, '$1 $2 $3 $4');

interface TicketAmountPriceDetailsProps
  extends Pick<TicketOrder, 'adults' | 'children' | 'passenger'> {
  railCard?: { readonly name?: string };
}

/** Who travels with a ticket, and with which railcard. */
export const TicketAmountPriceDetails = ({
  adults,
  children,
  passenger,
  railCard,
}: TicketAmountPriceDetailsProps) => {
  const formatMessage = useFormatMessage();
  const { infoFontColor } = useTheme().refunds;
  const { name, smartcardNumber } = passenger ?? {};
  const texts = 'menuScreen.refunds.ticket';
  const count = [
    adults > 0 && `${formatMessage(`${texts}.adult`, { count: adults })} `,
    children > 0 && `${formatMessage(`${texts}.children`, { count: children })} `,
  ];
  const kind = formatMessage(`${texts}.label.${adults > 0 ? 'adult' : 'child'}`);
  const holder = `${name} `;
  const isrn = smartcardNumber && `\n${formatISRN(smartcardNumber)}`;

  return (
    <Row $isColumn={Boolean(smartcardNumber)}>
      <VariantText variant="bodyMedium" color={infoFontColor} testID="DAY_TICKET_DETAILS_TEXT">
        {name ? (
          <>
            <VariantText variant="titleMedium">{holder}</VariantText>
            {kind}
            {isrn}
          </>
        ) : (
          count
        )}
      </VariantText>
      {railCard && (
        <Railcard>
          <RailcardIcon railcard={{ label: railCard.name ?? '' }} width={18} />
          <VariantText variant="bodyMedium" color={infoFontColor}>
            {railCard.name}
          </VariantText>
        </Railcard>
      )}
    </Row>
  );
};

const Row = styled.View<{ $isColumn: boolean }>(({ theme, $isColumn }) => ({
  flexDirection: $isColumn ? 'column' : 'row',
  flexWrap: 'wrap',
  gap: theme.margins.xs,
}));

const Railcard = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs,
}));

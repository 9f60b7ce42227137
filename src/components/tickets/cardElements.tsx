import { RailcardIcon } from '@/components/layout/RailcardIcon';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { InfoCircle } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

/** A ticket's card, which `TicketTear` parts into its `CardPart`s. */
export const Card = styled.View(({ theme: { semantic } }) => ({
  borderWidth: 2,
  borderColor: semantic.border.primary,
  borderRadius: semantic.radius.m,
  backgroundColor: semantic.background.component,
}));

export const CardPart = styled.View(({ theme }) => ({
  gap: theme.margins.sm2,
  padding: theme.paddings.md,
}));

export const CardText = styled(BaseText)(({ theme }) => ({
  flexShrink: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
}));

const Count = styled(CardText)({ flexShrink: 0 });

const Line = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs,
}));

interface CardRailcardProps {
  name?: string;
  /** How many passengers hold it; not shown for a ticket that is for one. */
  count?: number;
}

export const CardRailcard = ({ name, count }: CardRailcardProps) => {
  const formatMessage = useFormatMessage();
  const times = count ? `${count} x ` : '';
  return (
    <Line
      accessible
      role="group"
      aria-label={count ? formatMessage('tickets.railcardAmount.sr', { count, name }) : name}
    >
      {times ? <Count>{times}</Count> : null}
      <RailcardIcon railcard={{ label: name }} width={18} />
      <CardText>{name}</CardText>
    </Line>
  );
};

interface TicketTypeLinkProps {
  ticketType?: string;
  onPress: () => void;
}

export const TicketTypeLink = ({ ticketType, onPress }: TicketTypeLinkProps) => (
  <TypeLine
    role="link"
    aria-label={useFormatMessage()('tickets.ticketType.sr', { ticketType })}
    hitSlop={10}
    onPress={onPress}
  >
    <CardText>{ticketType}</CardText>
    <InfoCircle width={18} height={18} color={useTheme().semantic.icon.primary} />
  </TypeLine>
);

const TypeLine = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  alignSelf: 'flex-start',
  gap: theme.margins.xs,
}));

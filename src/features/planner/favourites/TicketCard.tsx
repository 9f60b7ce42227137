import type { ReactNode } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { RailcardIcon } from '@/components/layout/RailcardIcon';
import { BaseText } from '@/components/text/BaseText';
import { TicketTear } from '@/components/tickets/TicketTear';
import type { FareClass } from '@/config/journeyPlanner';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Return, Season, Single } from '@/theme/icons/tickets';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

type TicketCardProps = {
  origin?: string;
  destination?: string;
  /** The button that adds the ticket to the favourites or removes it. */
  heart: ReactNode;
  isSeason: boolean;
  isReturn: boolean;
  ticketType?: string;
  /** The validity of a season ticket: two digits for months, then two for days. */
  period?: string;
  fareClass: FareClass;
  /** The passengers, as `TicketCardText` and `TicketCardRailcard`. */
  children: ReactNode;
  onBuyAgain: () => void;
  isBuying: boolean;
  /** Also true while another ticket is being bought. */
  isDisabled: boolean;
};

/** The back end's name for season tickets of any length. */
const UNNAMED_SEASON = 'Season Ticket';

/** A ticket that can be bought again, on a card that looks like a paper ticket with a stub. */
export const TicketCard = ({
  origin,
  destination,
  heart,
  isSeason,
  isReturn,
  ticketType,
  period,
  fareClass,
  children,
  onBuyAgain,
  isBuying,
  isDisabled,
}: TicketCardProps) => {
  const formatMessage = useFormatMessage();
  const { semantic } = useTheme();
  const nameByLength = () =>
    formatMessage(
      asMessageId(`planScreen.favourites.ticketType.${period}`),
      undefined,
      formatMessage('planScreen.favourites.ticketType.season-custom'),
    );
  const KindIcon = isSeason ? Season : isReturn ? Return : Single;

  return (
    <Card>
      <Part>
        <Top>
          <Stations>
            <StationName>{origin}</StationName>
            <StationName>
              <To>{formatMessage('planScreen.favourites.to')}</To>
              {destination}
            </StationName>
          </Stations>
          {heart}
        </Top>
        <Line>
          <KindIcon width={16} height={16} color={semantic.icon.primary} />
          <TicketCardText>
            {isSeason && (!ticketType || ticketType === UNNAMED_SEASON)
              ? nameByLength()
              : ticketType}
          </TicketCardText>
          <Chip>
            <ChipText>{formatMessage(`planScreen.favourites.fareClass.${fareClass}`)}</ChipText>
          </Chip>
        </Line>
      </Part>
      <TicketTear />
      <Part>
        {children}
        <BuyAgain onPress={onBuyAgain} loading={isBuying} disabled={isDisabled}>
          {formatMessage('planScreen.favourites.buyAgain')}
        </BuyAgain>
      </Part>
    </Card>
  );
};

export const TicketCardRailcard = ({ label, testID }: { label?: string; testID?: string }) => (
  <Line testID={testID}>
    <RailcardIcon railcard={{ label }} width={18} />
    <TicketCardText>{label}</TicketCardText>
  </Line>
);

const BORDER = 2;
const Card = styled.View(({ theme: { semantic } }) => ({
  borderWidth: BORDER,
  borderColor: semantic.border.primary,
  borderRadius: semantic.radius.m,
  backgroundColor: semantic.background.component,
}));

const Part = styled.View(({ theme }) => ({ gap: theme.margins.sm, padding: theme.paddings.md }));

const Top = styled.View(({ theme }) => ({ flexDirection: 'row', gap: theme.margins.sm }));

const Stations = styled.View({ flex: 1 });

const StationName = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 500,
}));

const To = styled(BaseText)(({ theme }) => ({ color: theme.semantic.text.secondary }));

const Line = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs,
}));

export const TicketCardText = styled(BaseText)(({ theme }) => ({
  flexShrink: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
}));

const Chip = styled.View(({ theme }) => ({
  paddingVertical: theme.paddings.xxs,
  paddingHorizontal: theme.paddings.sm,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.banner.info,
}));

const ChipText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.infoBold,
  fontSize: theme.fontSizes.sm3,
}));

const BuyAgain = styled(PrimaryButton)(({ theme }) => ({ marginTop: theme.margins.sm }));

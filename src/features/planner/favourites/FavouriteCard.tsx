import type { ComponentProps } from 'react';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { GROUP_DISCOUNT_CODE, Railcards } from '@/config/railcards';
import { SEASON_DURATIONS } from '@/config/seasonTickets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { HeartFilled } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { FavouriteTicket } from './requests';
import { TicketCard, TicketCardRailcard, TicketCardText } from './TicketCard';

type FavouriteCardProps = Pick<
  ComponentProps<typeof TicketCard>,
  'origin' | 'destination' | 'ticketType' | 'onBuyAgain' | 'isBuying' | 'isDisabled'
> & {
  ticket: FavouriteTicket;
  isRemoving: boolean;
  onRemove: () => void;
};

export const FavouriteCard = ({ ticket, isRemoving, onRemove, ...shown }: FavouriteCardProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const { adults, children, railcards, duration } = ticket;

  const getRailcardName = (code: string) =>
    code === GROUP_DISCOUNT_CODE
      ? formatMessage('planScreen.booking.journey.groupSave')
      : Railcards.find((railcard) => railcard.code === code)?.label;

  return (
    <TicketCard
      {...shown}
      heart={
        <Heart
          role="button"
          aria-label={formatMessage('favouriteTickets.addedToFavourites')}
          aria-busy={isRemoving}
          hitSlop={15}
          onPress={onRemove}
        >
          {isRemoving ? (
            <ScreenLoading size="small" />
          ) : (
            <HeartFilled width={20} height={19} color={icon.primary} />
          )}
        </Heart>
      }
      isSeason={ticket.isSeason}
      isReturn={ticket.isOpenReturn}
      period={SEASON_DURATIONS[duration?.[0] ?? '']}
      fareClass={ticket.fareClass}
    >
      {adults !== 0 && (
        <TicketCardText>
          {formatMessage('planScreen.favourites.adults', { count: adults })}
        </TicketCardText>
      )}
      {children !== 0 && (
        <TicketCardText>
          {formatMessage('planScreen.favourites.children', { count: children })}
        </TicketCardText>
      )}
      {[...new Set(railcards)].map((code) => {
        const name = getRailcardName(code);
        return name && <TicketCardRailcard key={code} label={name} />;
      })}
    </TicketCard>
  );
};

const Heart = styled.Pressable({ width: 20, height: 19, justifyContent: 'center' });

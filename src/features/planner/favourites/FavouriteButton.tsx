import { ScreenLoading } from '@/components/status/ScreenLoading';
import { BaseText } from '@/components/text/BaseText';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { FareOrder } from '@/model/order/FareOrder';
import type { Order } from '@/model/order/Order';
import { useSession } from '@/services/session/useSession';
import { HeartFilled, HeartOutline } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { matchFare } from './fareRecord';
import type { FavouriteTicket } from './requests';
import { useToggleFavourite } from './useToggleFavourite';

type FavouriteButtonProps = {
  fare: FareOrder;
  favouriteTickets?: readonly FavouriteTicket[];
  hasMargins?: boolean;
  withSeparator?: boolean;
  onlyIcon?: boolean;
  /** The order of the fare, if it is neither the open order nor the one paid last. */
  customOrder?: Order;
};

/** A heart that adds a bought fare to the favourite tickets or removes it. */
export const FavouriteButton = ({ fare, ...props }: FavouriteButtonProps) => {
  const { enableFavouriteTicketsFeature } = useConfig();
  const { isAuthenticated } = useSession();
  return enableFavouriteTicketsFeature && isAuthenticated && fare.isReorderable() ? (
    <Heart fare={fare} {...props} />
  ) : null;
};

const Heart = ({
  fare,
  favouriteTickets,
  hasMargins = false,
  withSeparator = false,
  onlyIcon = false,
  customOrder,
}: FavouriteButtonProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const { isToggling, toggle } = useToggleFavourite(fare, customOrder);

  const favourite = favouriteTickets?.find((ticket) => matchFare(ticket, fare));
  const HeartIcon = favourite ? HeartFilled : HeartOutline;
  const size = onlyIcon ? { width: 19, height: 20 } : { width: 14, height: 15 };
  const text = formatMessage(
    favourite ? 'favouriteTickets.addedToFavourites' : 'favouriteTickets.favouriteTicket',
  );

  return (
    <Place $hasMargins={hasMargins}>
      {withSeparator && <Separator />}
      <Row
        role="button"
        aria-label={text}
        aria-busy={isToggling}
        hitSlop={15}
        onPress={() => toggle(favourite)}
      >
        {isToggling ? (
          <Spinner>
            <ScreenLoading size="small" />
          </Spinner>
        ) : (
          <HeartIcon {...size} color={icon.primary} />
        )}
        {!onlyIcon && <Label>{text}</Label>}
      </Row>
    </Place>
  );
};

const Place = styled.View<{ $hasMargins: boolean }>(({ theme, $hasMargins }) => ({
  marginBottom: $hasMargins ? theme.margins.md : 0,
}));

const Separator = styled.View(({ theme }) => ({
  height: 1,
  marginBottom: theme.margins.md,
  backgroundColor: theme.semantic.line.primary,
}));

const Row = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs,
}));

const Spinner = styled.View({ width: 19, height: 20, justifyContent: 'center' });

const Label = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontSize: theme.fontSizes.sm3,
  fontWeight: 600,
}));

import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { OutlinedButton } from '@/components/buttons/OutlinedButton';
import { useConfig } from '@/config/Config';
import { MenuRoutes, Routes } from '@/config/routes';
import { navigateToDRClaim } from '@/features/delayRepay/wizard/useDelayRepayClaimNavigation';
import type { MenuParameters } from '@/features/menu/menuParameters';
import { TravelDatePicker } from '@/features/planner/favourites/TravelDatePicker';
import { isDelayRepayOpen } from '@/features/tickets/cards/walletTicket';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Order } from '@/model/order/Order';
import type { TripOrder } from '@/model/order/TripOrder';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { BellOutline } from '@/theme/icons/alerts';
import { Caret, Edit } from '@/theme/icons/controls';
import { Refund, Reorder } from '@/theme/icons/payment';
import { Ticket } from '@/theme/icons/tabs';
import type { Icon } from '@/theme/icons/toStyledIcon';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { OptionItem } from '../OptionItem';
import { useOrderChangeoverDetails } from '../useOrderChangeoverDetails';
import { FavouriteOption } from './FavouriteOption';
import { canBeAmended, canHaveAlert } from './tripOptions';
import { useReorderTrip } from './useReorderTrip';
import { useTripAlerts } from './useTripAlerts';
import { WhileFree } from './WhileFree';

interface TripOptionsProps {
  order: Order;
  trip: TripOrder;
}

/** What can still be done with a trip. */
export const TripOptions = ({ order, trip }: TripOptionsProps) => {
  const formatMessage = useFormatMessage();
  const [isShown, setIsShown] = useState(false);
  const { datePicker, pickDate, reorder, isReordering } = useReorderTrip(order, trip);
  return (
    <View>
      <OutlinedButton
        iconEnd={isShown ? CaretUp : CaretDown}
        aria-expanded={isShown}
        onPress={() => setIsShown(!isShown)}
      >
        {formatMessage(
          isShown
            ? 'menuScreen.journeyDetails.lessOptions'
            : 'menuScreen.journeyDetails.moreOptions',
        )}
      </OutlinedButton>
      {isShown && (
        <Options>
          <AmendOption order={order} trip={trip} />
          <WhileFree isBusy={isReordering}>
            <OptionItem
              icon={<OptionIcon icon={Reorder} />}
              label={formatMessage('menuScreen.journeyDetails.reorder')}
              onPress={pickDate}
            />
          </WhileFree>
          <AlertOption order={order} trip={trip} />
          <ChangeoverOption order={order} />
          <DelayRepayOption trip={trip} />
          <FavouriteOption order={order} fare={trip.getOutwardFare()} />
        </Options>
      )}
      <TravelDatePicker ref={datePicker} onConfirm={reorder} />
    </View>
  );
};

const AmendOption = ({ order, trip }: TripOptionsProps) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation<NavigationProp<MenuParameters>>();
  const { amendFulfilmentMethodsAvailable } = useConfig();
  return (
    canBeAmended(order, trip, amendFulfilmentMethodsAvailable) && (
      <OptionItem
        disableBorder
        icon={<OptionIcon icon={Edit} size={22} />}
        label={formatMessage('menuScreen.journeyDetails.amendTicket')}
        onPress={() => navigation.navigate(MenuRoutes.AMEND_TICKET, { orderId: order.id })}
      />
    )
  );
};

const AlertOption = ({ order, trip }: TripOptionsProps) => {
  const formatMessage = useFormatMessage();
  const { createAlerts, isCreating } = useTripAlerts(order, trip);
  return (
    canHaveAlert(trip) && (
      <WhileFree isBusy={isCreating}>
        <OptionItem
          icon={<OptionIcon icon={BellOutline} />}
          label={formatMessage('menuScreen.journeyDetails.createAlert')}
          onPress={createAlerts}
        />
      </WhileFree>
    )
  );
};

const ChangeoverOption = ({ order }: Pick<TripOptionsProps, 'order'>) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation<NavigationProp<MenuParameters>>();
  const { enableQorbChangeovers } = useFeatureFlags();
  const { qorbToChangeover } = useOrderChangeoverDetails(order, enableQorbChangeovers);
  return (
    qorbToChangeover && (
      <OptionItem
        icon={<OptionIcon icon={Ticket} />}
        label={formatMessage('qorbs.changeover')}
        onPress={() =>
          navigation.navigate(MenuRoutes.CHANGEOVERS_NAVIGATION, {
            screen: Routes.CHANGEOVERS_SEARCH_NEW_JOURNEY,
            params: { currentTicket: qorbToChangeover },
          })
        }
      />
    )
  );
};

const DelayRepayOption = ({ trip }: Pick<TripOptionsProps, 'trip'>) => {
  const formatMessage = useFormatMessage();
  const { enableDelayRepay, enableDelayRepayInfo } = useFeatureFlags();
  const fare = trip.getOutwardFare();
  return (
    (enableDelayRepay || enableDelayRepayInfo) &&
    fare &&
    isDelayRepayOpen(fare) && (
      <OptionItem
        icon={<OptionIcon icon={Refund} />}
        label={formatMessage('tickets.delayRepay')}
        onPress={navigateToDRClaim}
      />
    )
  );
};

const Options = styled.View(({ theme }) => ({ marginTop: theme.margins.sm }));

const OptionIcon = ({ icon: PlainIcon, size = 32 }: { icon: Icon; size?: number }) => (
  <IconBox>
    <PlainIcon width={size} height={size} color={useTheme().semantic.icon.primary} />
  </IconBox>
);

/** Keeps the labels in line. */
const IconBox = styled.View({ width: 32, alignItems: 'center' });

const CaretDown = styled(Caret)({ transform: [{ rotate: '90deg' }] });

const CaretUp = styled(Caret)({ transform: [{ rotate: '-90deg' }] });

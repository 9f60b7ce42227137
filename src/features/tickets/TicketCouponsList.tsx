/*
 * Lets a customer pick one of the coupons that showed a ticket on a given day. The route brings
 * the ticket and a moment of that day; `useQorbCoupons` reads the coupons for them, and its result
 * decides between waiting, a failure with a retry, an empty day and the list. Pressing a row sends
 * an analytics event and opens the presentation screen with the ticket, its type name and that
 * coupon.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { FlatList, Pressable } from 'react-native';
import { Screen } from '@/components/layout/Screen';
import { ScreenError } from '@/components/status/ScreenError';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { BodyText } from '@/components/text/presets';
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { QorbRecord } from '@/model/order/QorbRecord';
import { ServiceTime } from '@/model/ServiceTime';
import { useSession } from '@/services/session/useSession';
import { useAnalytics } from '@/services/telemetry/useAnalytics';
import { Caret } from '@/theme/icons/controls';
import { QorbWidgetItem } from '@/theme/icons/tickets';
import { NoQorbCoupons } from '@/theme/pictures/pictures';
import { styled } from '@/theme/styled';
import type { CouponRecord } from './CouponRecord';
import { useQorbCoupons } from './useQorbCoupons';
import { useQorbsDetails } from './useQorbsDetails';

export type TicketCouponsListParameters = {
  ticket: QorbRecord;
  /** Any moment of the London day that is asked for. */
  delayRepayDate: ServiceTime;
};

interface TicketCouponsListProps {
  route: { params: TicketCouponsListParameters };
}

/** The coupons that showed a ticket on one day, each of which proves that it was used. */
export const TicketCouponsList = ({ route }: TicketCouponsListProps) => {
  const { ticket, delayRepayDate } = route.params;
  const formatMessage = useFormatMessage();
  const navigation = useNavigation();
  const { customerId } = useSession();
  const { sendEvent } = useAnalytics();
  const { ticketTypeName } = useQorbsDetails(ticket);
  // Asks by calendar day, such as `2026-07-01`, so the time of day in `delayRepayDate` makes no
  // difference. The last argument tells the hook whether this screen is in focus.
  const { coupons, loading, askAgain } = useQorbCoupons(
    customerId,
    ticket.id,
    delayRepayDate.formatDate(),
    useIsFocused(),
  );

  // The form for people, such as `1 July 2026`; the request above needs the numeric one.
  const date = delayRepayDate.formatLongDate();
  const origin = ticket.origin?.name;
  const destination = ticket.destination?.name;

  // Passes the whole coupon and not just its `id`, along with the type name already worked out
  // here.
  const handleDelayRepayCouponPresentation = (coupon: CouponRecord) => {
    sendEvent(AnalyticsContentTypes.QORB, EventsAnalytics.QORB_WALLET_DELAY_REPAY_COUPON_SURFACED);
    navigation.navigate(Routes.QORB_DELAY_REPAY_COUPON_PRESENTATION, {
      ticket,
      ticketTypeName,
      coupon,
    });
  };

  // The order of the checks matters. Loading comes first, so that coupons still missing are not
  // shown as an error, and the length is read only once there is a list.
  const renderContent = () => {
    if (loading) {
      return <ScreenLoading />;
    }
    // Missing coupons after loading mean that the read failed. That must stay apart from an empty
    // list, which is a real answer and says that the ticket was not used.
    if (!coupons) {
      return <ScreenError onRetry={askAgain} />;
    }
    if (coupons.length === 0) {
      return (
        <Empty>
          <NoQorbCoupons style={{ height: 110, width: '100%' }} resizeMode="contain" />
          <BodyText>{formatMessage('qorbs.coupon.noTicketUsed')}</BodyText>
        </Empty>
      );
    }
    // The heading is part of the list and scrolls away with the rows. `join` turns a missing
    // station name into empty text. An `id` can be a number, while a key has to be text.
    return (
      <Card>
        <FlatList
          data={coupons}
          keyExtractor={({ id }) => `${id}`}
          ListHeaderComponent={
            <Heading>
              <TypeName>{ticketTypeName}</TypeName>
              <BodyText>{[origin, destination].join(formatMessage('qorbs.to'))}</BodyText>
              <BodyText>{date}</BodyText>
            </Heading>
          }
          renderItem={({ item }) => (
            <CouponRow
              coupon={item}
              date={date}
              onPress={() => handleDelayRepayCouponPresentation(item)}
            />
          )}
        />
      </Card>
    );
  };

  // With two coupons this reads `2 coupons available from Tonbridge to Ashford on 1 July 2026.`
  // The count of 0 merely fills the message before there is a list, when the summary is not used.
  const summary = formatMessage('qorbs.couponList.title.sr', {
    couponsNum: coupons?.length ?? 0,
    origin,
    destination,
    date,
  });
  // Without coupons the spoken title falls back to the type of the ticket. `hasOwnScroll` is set
  // because the `FlatList` does the scrolling.
  return (
    <Screen titleSRLabel={coupons?.length ? summary : ticketTypeName} hasOwnScroll>
      {renderContent()}
    </Screen>
  );
};

interface CouponRowProps {
  coupon: CouponRecord;
  date: string;
  onPress: () => void;
}

const CouponRow = ({ coupon, date, onPress }: CouponRowProps) => {
  const formatMessage = useFormatMessage();
  // `2026-07-01T17:40:00` gives 17:40. The row shows just this time, as the day stands in the
  // heading, but its spoken label names both.
  const time = new ServiceTime(coupon.createdDate).formatTime();
  return (
    <Row
      role="button"
      aria-label={formatMessage('qorbs.couponList.item.sr', { date, time })}
      onPress={onPress}
    >
      <QorbWidgetItem width={24} height={24} />
      <RowText>{formatMessage('qorbs.coupon.createdAt', { time })}</RowText>
      <Caret width={24} height={24} />
    </Row>
  );
};

/**
 * Shrinking keeps a long list within the height of the screen, so that it scrolls inside the card;
 * a short one leaves the card as high as its rows.
 */
const Card = styled.View(({ theme }) => ({
  flexShrink: 1,
  margin: theme.margins.md,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const Heading = styled.View(({ theme }) => ({ gap: theme.margins.xs, padding: theme.paddings.md }));

const TypeName = styled(BodyText)(({ theme }) => ({
  fontSize: theme.fontSizes.md4,
  fontWeight: 700,
}));

const Row = styled(Pressable)(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  padding: theme.paddings.md,
  borderTopWidth: 1,
  borderColor: theme.semantic.line.primary,
}));

/**
 * Takes the free width and so pushes the caret to the far edge.
 */
const RowText = styled(BodyText)({ flex: 1 });

const Empty = styled.View(({ theme }) => ({
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  gap: theme.margins.lg,
  padding: theme.paddings.md,
}));

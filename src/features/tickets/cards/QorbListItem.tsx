/*
 * Draws the wallet card of one barcode ticket: a summary on top, then below the tear line any
 * warnings, the main action and further options. The record and the details derived from it,
 * together with whether the ticket is assigned to this phone, decide on a single main action.
 * Reordering runs through a date picker and live information through a modal, both mounted at the
 * end of the card and reached by refs from their hooks. Sending the ticket to the phone or
 * activating it is left to functions from the caller.
 */
import { memo } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { formatOrdinals } from '@/components/layout/formatOrdinals';
import { BaseText } from '@/components/text/BaseText';
import {
  Card,
  CardPart,
  CardRailcard,
  CardText,
  TicketTypeLink,
} from '@/components/tickets/cardElements';
import { TicketTear } from '@/components/tickets/TicketTear';
import {
  AnalyticsContentTypes,
  AnalyticsPurchaseTrigger,
  EventsAnalytics,
} from '@/config/analyticsNames';
import { QorbExpireStatus, QorbStatus, QorbsClassType } from '@/config/qorbs';
import { Railcards } from '@/config/railcards';
import { Routes } from '@/config/routes';
import { AddCommonJourneyModal } from '@/features/commonJourneys/AddCommonJourneyModal';
import { TravelDatePicker } from '@/features/planner/favourites/TravelDatePicker';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { QorbRecord } from '@/model/order/QorbRecord';
import { ServiceTime } from '@/model/ServiceTime';
import { navigate } from '@/services/navigation';
import { sendEvent } from '@/services/telemetry/useAnalytics';
import { useDeviceInfo } from '@/services/useDeviceInfo';
import { SeasonNew } from '@/theme/icons/tickets';
import { styled } from '@/theme/styled';
import { useQorbsDetails } from '../useQorbsDetails';
import { describeQorbFare } from './describeQorbFare';
import { JourneyRow } from './JourneyRow';
import { ActivateQorb, DownloadQorb, type QorbOperations, ShowQorb } from './QorbMainAction';
import { QorbOptions } from './QorbOptions';
import { LockedWarning, SuspendedWarning } from './QorbWarnings';
import { getQorbAction, getRemainingPasses, isFlexiSeason } from './qorbActions';
import { StatusBadge } from './StatusBadge';
import { TicketSummary } from './TicketSummary';
import { useLiveRoute } from './useLiveRoute';
import { useReorder } from './useReorder';

/**
 * The operations are optional: without `activateFlexiTicket` or `assignTicketToDevice` the
 * matching button is left out, even if that action is due. The card is memoized with a shallow
 * comparison, so a new object or function on each render of the parent makes it render again.
 */
type QorbListItemProps = Partial<QorbOperations> & {
  item: QorbRecord;
  /** The position in the list, from 1. */
  order: number;
  totalCount: number;
  /**
   * Only passed on to the options; the rest of the card stays the same.
   */
  isConfirmationPage?: boolean;
  /**
   * Matters just for the download button, which waits while it is true.
   */
  isQorbsLoading?: boolean;
};

/** "123" becomes "1. 2. 3.": a screen reader then says each digit. */
const spellOut = (text: string) => [...text].map((character) => `${character}.`).join(' ');

/**
 * Takes no arguments, so the press event of the link in the warning never ends up as a route
 * parameter.
 */
const findStations = () => navigate(Routes.LIVE);

/** The card of a barcode ticket. */
export const QorbListItem = memo(
  ({
    item,
    order,
    totalCount,
    isConfirmationPage = false,
    isQorbsLoading = false,
    assignTicketToDevice,
    activateFlexiTicket,
  }: QorbListItemProps) => {
    const formatMessage = useFormatMessage();
    const { deviceInfo } = useDeviceInfo();
    const details = useQorbsDetails(item);
    // `openLiveRoute` works together with the `modal` ref, which is attached to the modal at the
    // end of the card.
    const { modal, openLiveRoute } = useLiveRoute({ isBothWays: true });
    // Reordering takes two steps: `pickDate` starts it from the main button or from the options,
    // and `reorder` runs once the date picker confirms.
    const { datePicker, pickDate, reorder, isReordering } = useReorder({
      ticket: describeQorbFare(item),
      trigger: AnalyticsPurchaseTrigger.REORDER_QORB,
      isRoversAndRangers: details.isRoversAndRangers,
      // Reported through `onBought`, not on the press of the button, so merely opening the date
      // picker does not count.
      onBought: () => sendEvent(AnalyticsContentTypes.QORB, EventsAnalytics.QORB_WALLET_REORDER),
    });

    const { origin, destination, status } = item;
    const { ticketTypeName, qorbExpireStatus } = details;
    const isActive = status === QorbStatus.ACTIVE;
    // The check for an ID comes first because a missing device ID and a ticket without an assigned
    // device would otherwise be equal, as undefined is to undefined, and the ticket would pass as
    // being on this phone.
    const isOnThisPhone = Boolean(deviceInfo.id) && item.assignedDeviceId === deviceInfo.id;
    // One value for the whole card, so at most one of the main buttons below can appear. The
    // warnings and the first day of validity have conditions of their own and can stand next to
    // it.
    const action = getQorbAction(item, details, isOnThisPhone);
    const validFrom = new ServiceTime(item.validFromDate);
    const validTo = new ServiceTime(item.validToDate);
    // Shared by the main button and the options, so that both name the action alike.
    const reorderText = formatMessage(
      details.isRoversAndRangers ? 'qorbs.ticketItem.reorderRR' : 'qorbs.ticketItem.reorder',
    );

    // One sentence for screen readers in place of the separate parts of the summary. A missing
    // ticket number becomes an empty string, which `spellOut` leaves empty.
    const label = formatMessage('qorbs.ticketItem.sr', {
      ticketStatus: formatMessage(`qorbs.expireStatus.${qorbExpireStatus}`),
      ticketTypeName,
      currentTicket: order,
      totalCount,
      origin: origin?.name,
      destination: destination?.name,
      validFrom: validFrom.formatLongDate(),
      validUntil: validTo.formatLongDate(),
      ticketNumber: spellOut(item.ticketNumber ?? ''),
    });

    // Railcards are listed in the order of the configured list, not in that of the ticket; codes
    // missing from the configuration are skipped, and a ticket without railcards shows none. The
    // date picker and the modal are mounted whatever the action is, because their refs must be set
    // before a press can open them.
    return (
      <Card testID={`QORB_${item.id}`}>
        <CardPart>
          <TicketSummary
            label={label}
            Icon={SeasonNew}
            destination={destination?.name}
            badge={
              <StatusBadge
                status={qorbExpireStatus}
                badgeColor={details.badgeColor}
                badgeTextColor={details.badgeTextColor}
              />
            }
            validFrom={validFrom}
            validTo={validTo}
            isFirstClass={item.ticketClass === QorbsClassType.FIRST_CLASS}
          />
          {isFlexiSeason(details) && <PassesStrip qorb={item} />}
          <JourneyRow
            isSeason
            origin={origin?.name}
            destination={destination?.name}
            hasLiveUpdates={isActive}
            onPress={
              isActive
                ? () => {
                    // Only an active ticket gets this handler. For others `onPress` is undefined,
                    // which turns the row into plain content.
                    sendEvent(
                      AnalyticsContentTypes.QORB,
                      EventsAnalytics.QORB_WALLET_CHECK_LIVE_UPDATE,
                    );
                    openLiveRoute(origin, destination);
                  }
                : undefined
            }
          />
          <CardText>
            {formatMessage(`planScreen.favourites.${item.isAdult ? 'adults' : 'children'}`, {
              count: 1,
            })}
          </CardText>
          {Railcards.filter(({ code }) => item.railcards?.includes(code)).map(({ code, label }) => (
            <CardRailcard key={code} name={label} />
          ))}
          <TicketTypeLink
            ticketType={ticketTypeName}
            onPress={() => navigate(Routes.TICKET_DETAILS, { ticket: item })}
          />
        </CardPart>
        <TicketTear />
        <CardPart>
          {status === QorbStatus.SUSPENDED && <SuspendedWarning />}
          {status === QorbStatus.BLOCKED && <LockedWarning onLockedLinkPress={findStations} />}
          {action === 'show' && <ShowQorb qorb={item} details={details} />}
          {action === 'activate' && activateFlexiTicket && (
            <ActivateQorb qorb={item} details={details} activateFlexiTicket={activateFlexiTicket} />
          )}
          {action === 'download' && assignTicketToDevice && (
            <DownloadQorb
              qorb={item}
              isWaiting={isQorbsLoading || !deviceInfo.id}
              assignTicketToDevice={assignTicketToDevice}
            />
          )}
          {action === 'reorder' && (
            <PrimaryButton loading={isReordering} disabled={isReordering} onPress={pickDate}>
              {reorderText}
            </PrimaryButton>
          )}
          {qorbExpireStatus === QorbExpireStatus.NOT_READY && <FirstDay day={validFrom} />}
          <QorbOptions
            qorb={item}
            details={details}
            reorderText={reorderText}
            onReorder={pickDate}
            isConfirmationPage={isConfirmationPage}
          />
        </CardPart>
        <TravelDatePicker ref={datePicker} onConfirm={reorder} />
        <AddCommonJourneyModal ref={modal} />
      </Card>
    );
  },
);

/**
 * Rendered for flexi seasons only. A missing total is shown as 0, and the text is dimmed once no
 * passes remain.
 */
const PassesStrip = ({ qorb }: { qorb: QorbRecord }) => {
  const remainingPasses = getRemainingPasses(qorb);
  return (
    <Strip>
      <StripText $isDimmed={remainingPasses === 0}>
        {useFormatMessage()('tickets.passesRemaining', {
          remainingPasses,
          totalPasses: qorb.totalPasses ?? 0,
        })}
      </StripText>
    </Strip>
  );
};

/**
 * Shown while the ticket is not ready yet. The day is formatted as text and turned back into a
 * number for `formatOrdinals`; the short month name follows it.
 */
const FirstDay = ({ day }: { day: ServiceTime }) => {
  const dayAndMonth = `${formatOrdinals(Number(day.format('d')))} ${day.format('MMM')}`;
  return (
    <Centred>
      <CardText>{useFormatMessage()('qorbs.ticketItem.availableFrom')}</CardText>
      <DayBox>
        <Day>{dayAndMonth}</Day>
      </DayBox>
    </Centred>
  );
};

const Strip = styled.View(({ theme }) => ({
  paddingVertical: theme.paddings.xs,
  paddingHorizontal: theme.paddings.sm2,
  borderRadius: theme.semantic.radius.s,
  backgroundColor: theme.semantic.background.banner.info,
}));

/**
 * The dimmed colour is the one for disabled text, so a used-up pass looks inactive while its strip
 * stays visible.
 */
const StripText = styled(BaseText)<{ $isDimmed: boolean }>(({ theme, $isDimmed }) => ({
  color: $isDimmed ? theme.semantic.text.disabled : theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
}));

const Centred = styled.View(({ theme }) => ({ alignItems: 'center', gap: theme.margins.xs }));

/**
 * The border sets the date apart as a box of its own, without making it pressable.
 */
const DayBox = styled.View(({ theme }) => ({
  paddingVertical: theme.paddings.xs,
  paddingHorizontal: theme.paddings.md,
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
}));

const Day = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 700,
}));

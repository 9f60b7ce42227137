import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ActionModal, type ActionModalHandle } from '@/components/modals/ActionModal';
import { BaseText } from '@/components/text/BaseText';
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { QorbRecord } from '@/model/order/QorbRecord';
import { showSystemAlert } from '@/platform/systemAlert';
import { navigate } from '@/services/navigation';
import { useTask } from '@/services/tasks/useTask';
import { sendEvent } from '@/services/telemetry/useAnalytics';
import { styled } from '@/theme/styled';
import { useQorbsCoupons } from '../useQorbsCoupons';
import type { useQorbsDetails } from '../useQorbsDetails';
import { isFlexiSeason } from './qorbActions';

/** What needs the back end; the list of expired tickets has none of it. */
export interface QorbOperations {
  /** Binds the ticket to this phone for good. Never rejects. */
  readonly assignTicketToDevice: (
    ticketId: QorbRecord['id'],
    followUp: () => Promise<unknown>,
  ) => Promise<void>;
  /** Resolves with whether the customer may travel on the pass. Never rejects. */
  readonly activateFlexiTicket: (ticketId: QorbRecord['id']) => Promise<boolean>;
}

type QorbActionProps = { qorb: QorbRecord; details: ReturnType<typeof useQorbsDetails> };

const openCoupon = (ticket: QorbRecord, ticketTypeName: string) =>
  navigate(Routes.QORB_COUPON_PRESENTATION, { ticket, ticketTypeName });

/** Waits for no network: a ticket that the phone holds can be shown in a tunnel. */
export const ShowQorb = ({ qorb, details }: QorbActionProps) => {
  const formatMessage = useFormatMessage();
  const { ticketTypeName, getIsFlexiActivated } = details;
  const show = () => {
    sendEvent(AnalyticsContentTypes.QORB, EventsAnalytics.QORB_WALLET_SURFACED);
    if (isFlexiSeason(details) && !getIsFlexiActivated()) {
      showSystemAlert('', formatMessage('qorbs.ticketItem.flexiExpired'));
    } else {
      openCoupon(qorb, ticketTypeName);
    }
  };
  return (
    <PrimaryButton
      aria-label={formatMessage('qorbs.viewTicket.sr', {
        origin: qorb.origin?.name,
        destination: qorb.destination?.name,
        ticketTypeName,
      })}
      onPress={show}
    >
      {formatMessage('qorbs.ticketItem.viewTicket')}
    </PrimaryButton>
  );
};

export const ActivateQorb = ({
  qorb,
  details,
  activateFlexiTicket,
}: QorbActionProps & Pick<QorbOperations, 'activateFlexiTicket'>) => {
  const formatMessage = useFormatMessage();
  const confirmation = useRef<ActionModalHandle>(null);
  const navigation = useNavigation();
  const { run: activate, isRunning: isBusy } = useTask(async () => {
    // Not in `onDone`: an activated ticket no longer shows this button.
    if ((await activateFlexiTicket(qorb.id)) && navigation.isFocused()) {
      openCoupon(qorb, details.ticketTypeName);
    }
  });
  const title = formatMessage('qorbs.flexiActivate.title');
  return (
    <>
      <PrimaryButton
        aria-label={formatMessage('qorbs.activateTicket.sr')}
        loading={isBusy}
        disabled={isBusy}
        onPress={() => confirmation.current?.setModalVisible(true)}
      >
        {formatMessage('qorbs.ticketItem.activateFlexi')}
      </PrimaryButton>
      <ActionModal
        ref={confirmation}
        text={title}
        textComponent={
          <>
            <Title>{title}</Title>
            <Subtext>{formatMessage('qorbs.flexiActivate.text')}</Subtext>
          </>
        }
        rightButton={formatMessage('qorbs.flexiActivate.confirm')}
        onAgree={activate}
      />
    </>
  );
};

/** Phones cannot show an alert before the confirmation has left the screen. */
const SHEET_GONE_MS = 300;

export const DownloadQorb = ({
  qorb,
  isWaiting,
  assignTicketToDevice,
}: Pick<QorbActionProps, 'qorb'> &
  Pick<QorbOperations, 'assignTicketToDevice'> & {
    /** While it is not known whether this phone holds the ticket. */
    isWaiting: boolean;
  }) => {
  const formatMessage = useFormatMessage();
  const confirmation = useRef<ActionModalHandle>(null);
  const { generateNewBackupCouponByTicketId, isLoading } = useQorbsCoupons();
  const { run: assign, isRunning: isAssigning } = useTask(async () => {
    await new Promise((resolve) => setTimeout(resolve, SHEET_GONE_MS));
    await assignTicketToDevice(qorb.id, () => generateNewBackupCouponByTicketId(qorb.id));
  });
  const isBusy = isWaiting || isLoading || isAssigning;
  const question = formatMessage('qorbs.assignToDevice.title');
  return (
    <>
      <PrimaryButton
        loading={isBusy}
        disabled={isBusy}
        onPress={() => confirmation.current?.setModalVisible(true)}
      >
        {formatMessage('qorbs.ticketItem.downloadTicket')}
      </PrimaryButton>
      <ActionModal
        ref={confirmation}
        text={question}
        rightButton={formatMessage('qorbs.assignToDevice.yes')}
        onAgree={assign}
      />
    </>
  );
};

const Title = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 700,
}));

const Subtext = styled(BaseText)(({ theme }) => ({
  marginTop: theme.margins.md,
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
}));

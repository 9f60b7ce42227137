/*
 * Shows one assistance booking, read by the customer's id and the sysId of the route, and lets it
 * be cancelled or amended. Until there is a booking, MissingBooking takes its place; after that
 * RequestCard shows it, and RequestActions offers the changes while it is open. A cancellation
 * runs through useChangeTask, whose onDone opens the confirmation, and agreeing to that leads to
 * the list. The inner component is keyed by sysId, so another booking starts with fresh state.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useRef } from 'react';
import { Screen } from '@/components/layout/Screen';
import { ActionModal, type ActionModalHandle } from '@/components/modals/ActionModal';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { TitleText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { useSession } from '@/services/session/useSession';
import { useReadOnReturn } from '@/services/useReadOnReturn';
import type { AssistedTravelParameters } from '../assistanceParameters';
import { HelplineButton } from '../home/HelplineButton';
import { ReadFailure } from '../home/ReadFailure';
import { MissingBooking } from './MissingBooking';
import { RequestActions } from './RequestActions';
import { RequestCard } from './RequestCard';
import { isOpen } from './requestStatus';
import { useAssistedBooking } from './useAssistedBooking';
import { useChangeTask } from './useChangeTask';
import { useDeleteAssistedBooking } from './useDeleteAssistedBooking';

type AssistRequestProps = NativeStackScreenProps<
  AssistedTravelParameters,
  typeof Routes.ASSIST_BOOKING_REQUEST
>;

const Request = ({ navigation, route: { params } }: AssistRequestProps) => {
  const formatMessage = useFormatMessage();
  const confirmation = useRef<ActionModalHandle>(null);
  const { customerId } = useSession();
  // The route can be opened without parameters, so sysId may be undefined from here on.
  const { sysId } = params ?? {};
  const { booking, isLoading, isError, fetchAssistedBooking } = useAssistedBooking(
    customerId,
    sysId,
  );
  useReadOnReturn(fetchAssistedBooking);
  const { removeAssistedBooking } = useDeleteAssistedBooking();
  // While the task runs, isCancelling takes the buttons away, so a second cancellation cannot be
  // started from this screen.
  const { run: cancel, isRunning: isCancelling } = useChangeTask(removeAssistedBooking, {
    onDone: () => confirmation.current?.setModalVisible(true),
  });
  // Kept stable because the focus effect below depends on it: a new function at each render would
  // run that effect again.
  const openList = useCallback(
    () => navigation.popTo(Routes.ASSIST_BOOKING_REQUESTS),
    [navigation],
  );

  useFocusEffect(
    useCallback(() => {
      // A message may not say which booking it is about.
      if (!sysId) {
        // Done on focus rather than during rendering, since navigating is a side effect.
        openList();
      }
    }, [sysId, openList]),
  );

  // A booking that was read earlier stays on show when a later read fails; the foot of the screen
  // then says that it may be out of date. MissingBooking handles a failure only where there is
  // nothing to show.
  const renderBooking = () => {
    if (!booking) {
      return <MissingBooking sysId={sysId} isLoading={isLoading} onRetry={fetchAssistedBooking} />;
    }
    return (
      <>
        <RequestCard
          booking={booking}
          onOpenProfile={() => navigation.navigate(Routes.A11Y_PROFILE)}
        />
        {isCancelling && <ScreenLoading fixedHeight />}
        {!isCancelling && isOpen(booking) && (
          <RequestActions
            onCancel={() => cancel(booking)}
            onAmend={() =>
              navigate(Routes.ASSIST_BOOKING_EDITION_NAVIGATION, {
                screen: Routes.EDIT_ASSIST_BOOKING,
                initial: true,
                params: { sysId: booking.sysId },
              })
            }
          />
        )}
      </>
    );
  };
  // The confirmation stands outside renderBooking, so it stays mounted whatever becomes of the
  // booking and its buttons. Without a customer there is nothing to read, hence no refresh.
  return (
    <Screen
      title={formatMessage('assistRequestScreen.screenTitle')}
      rightSection={
        <HelplineButton onPress={() => navigation.navigate(Routes.ASSISTANCE_HELPLINES)} />
      }
      gap="md"
      foot={
        isError &&
        booking && <ReadFailure text="assistedTravel.outdated" onRetry={fetchAssistedBooking} />
      }
      onGoBack={openList}
      refresh={customerId ? fetchAssistedBooking : undefined}
    >
      <TitleText role="heading">{formatMessage('assistRequestScreen.screenHeading')}</TitleText>
      {renderBooking()}
      <ActionModal
        ref={confirmation}
        hideLeftButton
        text={formatMessage('assistRequestScreen.cancelConfirmation')}
        rightButton={formatMessage('forms.alert.ok')}
        onAgree={openList}
      />
    </Screen>
  );
};

/**
 * One booking, which the customer can amend or cancel while its trains have not run. A message may open another one
 * in its place: what was asked about the first must not be answered for that.
 */
export const AssistRequest = (props: AssistRequestProps) => (
  <Request key={props.route.params?.sysId} {...props} />
);

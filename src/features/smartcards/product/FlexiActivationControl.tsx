/*
 * Shows a line of text and a button for a flexi ticket, and runs the activation behind them. The
 * product rules choose the text and whether the button works; agreeing in the dialog sends the
 * request, writes a log entry and leads to the activation screen. If the customer has left this
 * screen by then, the move waits in a flag until it has focus again.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useCallback, useState } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ActionModal } from '@/components/modals/ActionModal';
import { BaseText } from '@/components/text/BaseText';
import { Routes } from '@/config/routes';
import type { TicketsParameters } from '@/features/tickets/ticketsParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { SmartcardProduct } from '@/platform/cardReader/SmartcardProduct';
import { styled } from '@/theme/styled';
import { useFlexi } from '../flexi/useFlexi';
import {
  getCanActivateFlexi,
  getDaysUntilActivateFlexi,
  getProductIdentifier,
  getRemainingPasses,
} from '../productRules';
import { useLog } from '../scanning/useLog';

type TicketsNavigation = NativeStackNavigationProp<TicketsParameters>;

interface FlexiActivationControlProps {
  product: SmartcardProduct;
  isrn: string;
  navigation: TicketsNavigation;
}

/** Offers to activate a pass of a flexi ticket, or says when that can be done. */
export const FlexiActivationControl = ({
  product,
  isrn,
  navigation,
}: FlexiActivationControlProps) => {
  const formatMessage = useFormatMessage();
  const { activate, isRunning } = useActivation(product, isrn, navigation);
  const canActivate = getCanActivateFlexi(product);

  const getInvitation = () => {
    if (canActivate) {
      return formatMessage('ticketsScreen.product.flexi.cta');
    }
    // Reached when no pass can be activated now: eight passes on a ticket from tomorrow give "You
    // can activate in 1 day", zero passes the message that none are left.
    return getRemainingPasses(product) > 0
      ? formatMessage('ticketsScreen.product.flexi.untilDays', {
          days: getDaysUntilActivateFlexi(product),
        })
      : formatMessage('ticketsScreen.product.flexi.noPassesLeft');
  };

  const renderButton = () => {
    // Replaces the button together with its dialog, so there is nothing to agree to a second time
    // while the request runs.
    if (isRunning) {
      return (
        <PrimaryButton disabled>
          {formatMessage('ticketsScreen.product.flexi.active.loading')}
        </PrimaryButton>
      );
    }
    const text = formatMessage('ticketsScreen.product.flexi.button');
    // The text above does not ask about cancelled or expired tickets, so a cancelled one with
    // passes keeps its invitation, over a disabled button without a dialog.
    return canActivate && !product.isCancelled && !product.isExpired ? (
      <ActionModal
        modalType="activate"
        isSubtext
        accessibilityRole="button"
        accessibilityLabel={formatMessage('ticketsScreen.product.sr.flexi')}
        onAgree={activate}
      >
        <PrimaryButton>{text}</PrimaryButton>
      </ActionModal>
    ) : (
      <PrimaryButton disabled>{text}</PrimaryButton>
    );
  };

  return (
    <Block>
      <Invitation>{getInvitation()}</Invitation>
      {renderButton()}
    </Block>
  );
};

/** Asks the service for a pass; then the customer holds the card to the phone. */
const useActivation = (product: SmartcardProduct, isrn: string, navigation: TicketsNavigation) => {
  const { activatePass, loading } = useFlexi();
  const { log } = useLog();
  const [isPrepared, setIsPrepared] = useState(false);

  // A customer who has gone elsewhere meanwhile finds the next step on the way back.
  useFocusEffect(
    useCallback(() => {
      // The callback changes with the flag, so this also runs if the flag is set while the screen
      // has focus, not just on the next return.
      if (isPrepared) {
        // Cleared before leaving; otherwise coming back from the activation screen would send the
        // customer there again.
        setIsPrepared(false);
        navigation.navigate(Routes.FLEXI_ACTIVATION);
      }
    }, [isPrepared, navigation]),
  );

  const activate = async () => {
    const { oid = 0 } = product;
    const productIdentifier = getProductIdentifier(product);
    // The result is not looked at: the next step opens after an answer of status 500 too, as
    // ProductItem.test.tsx expects. Were this to reject, neither the log entry nor the move would
    // follow.
    await activatePass({ isrn, oid, productIdentifier });
    log({
      message: 'ACTIVATING FLEXI',
      extra: `ISRN: ${isrn}, OID: ${oid}, ProductID: ${productIdentifier}`,
    });
    // Asked after the wait, because the customer may have moved on during the request, and
    // navigating at once would pull them away from another screen.
    if (navigation.isFocused()) {
      navigation.navigate(Routes.FLEXI_ACTIVATION);
    } else {
      setIsPrepared(true);
    }
  };
  return { activate, isRunning: loading };
};

const Block = styled.View(({ theme }) => ({ gap: theme.margins.sm2 }));

const Invitation = styled(BaseText)(({ theme }) => ({
  color: theme.ticketsScreen.product.textFlexiCta,
  fontSize: theme.fontSizes.md,
  fontWeight: 600,
}));

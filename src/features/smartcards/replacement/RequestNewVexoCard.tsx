import { useState } from 'react';
import { Screen } from '@/components/layout/Screen';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { Routes } from '@/config/routes';
import { SMARTCARD_REPLACEMENT_REASON, SmartcardPassengerType } from '@/config/smartcards';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { SmartcardProgress } from '../application/SmartcardProgress';
import { type ReplacementDraft, ReplacementForm } from './ReplacementForm';
import { useReplacement } from './useReplacement';

/** The tab shows what the customer came from. */
const openTickets = () => navigate(Routes.TICKETS);

/** Lets a customer replace their smartcard, and shows how far the new one is. */
export const RequestNewVexoCard = () => {
  const formatMessage = useFormatMessage();
  const { smartcard, isLoading, isInProgress, replace } = useReplacement();
  const [draft, setDraft] = useState<ReplacementDraft>({ reason: SMARTCARD_REPLACEMENT_REASON[0] });
  const isChildCard = smartcard?.passengerType === SmartcardPassengerType.CHILD;

  const renderBody = () => {
    if (isLoading) {
      return <ScreenLoading />;
    }
    return isInProgress ? (
      <SmartcardProgress smartcardStatus={smartcard?.cardStatus} />
    ) : (
      <ReplacementForm
        isChildCard={isChildCard}
        draft={draft}
        onChange={(change) => setDraft((before) => ({ ...before, ...change }))}
        onSubmit={() =>
          replace({ reason: draft.reason, photo: isChildCard ? draft.photo?.data : undefined })
        }
      />
    );
  };

  return (
    <Screen
      title={formatMessage(
        smartcard?.isrn
          ? 'menuScreen.newVexoCard.navigationTitle'
          : 'menuScreen.newVexoCard.navigationTitle.inProgress',
      )}
      onGoBack={openTickets}
      hasOwnScroll
    >
      {renderBody()}
    </Screen>
  );
};

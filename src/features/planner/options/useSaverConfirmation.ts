import { useState } from 'react';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { useSession } from '@/services/session/useSession';
import { useTask } from '@/services/tasks/useTask';
import { createSaver, type SaverDetails, type TypedSaver } from './seasonRailcards';
import { useSeasonRailcards } from './useSeasonRailcards';

/**
 * Saves the details of a 16-17 Saver to the customer's account, or only checks them for a guest.
 * Calls `onConfirmed` once the back end has accepted the railcard.
 */
export const useSaverConfirmation = (onConfirmed: (railcard: TypedSaver) => void) => {
  const formatMessage = useFormatMessage();
  const { isAuthenticated, customerId } = useSession();
  const { saveSeasonSaverRailCard, validateSeasonSaverRailcard } = useSeasonRailcards(
    customerId,
    true,
  );
  const [hasFailed, setHasFailed] = useState(false);

  const isAccepted = async (railcard: TypedSaver) => {
    if (isAuthenticated) {
      const outcome = await saveSeasonSaverRailCard(railcard);
      return outcome?.error === false;
    }
    const { firstNames, surname, railcardNumber, expiryDate } = railcard.saverDetails;
    try {
      const result = await validateSeasonSaverRailcard({
        firstName: firstNames,
        lastName: surname,
        railcardNumber,
        expiryDate,
      });
      return result?.isValid === true;
    } catch {
      return false;
    }
  };

  const { run: confirm, isRunning: isConfirming } = useTask(
    async (details: SaverDetails) => {
      const railcard = createSaver(details);
      return (await isAccepted(railcard)) ? railcard : undefined;
    },
    {
      onDone: (railcard) => {
        if (railcard) {
          onConfirmed(railcard);
          return;
        }
        setHasFailed(true);
        showSystemAlert(
          formatMessage('forms.alert.invalidRailcard', { isAuthenticated }),
          formatMessage('forms.alert.invalidRailcardErrorMessage', { isAuthenticated }),
        );
      },
    },
  );

  return { confirm, isConfirming, hasFailed };
};

import { Screen } from '@/components/layout/Screen';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { isCardOnItsWay } from '../CustomerSmartcard';
import { useSmartcard } from '../useSmartcard';
import { FormRequestSmartcard } from './FormRequestSmartcard';
import { SmartcardProgress } from './SmartcardProgress';
import { useSmartcardApplication } from './useSmartcardApplication';

/** Lets a customer apply for a smartcard, and shows how far the application is. */
export const GetTheVexo = () => {
  const formatMessage = useFormatMessage();
  const { smartcard, loading, fetchSmartcard } = useSmartcard();
  const { apply, isSubmitting, isApplied } = useSmartcardApplication(fetchSmartcard);

  return (
    <Screen title={formatMessage('ticketsScreen.getTheVexo.title')} hasOwnScroll>
      {isApplied || (smartcard && isCardOnItsWay(smartcard)) ? (
        <SmartcardProgress smartcardStatus={smartcard?.cardStatus} />
      ) : (
        <FormRequestSmartcard
          requireSmartcard
          isLoading={isSubmitting || loading}
          onSubmit={apply}
        />
      )}
    </Screen>
  );
};

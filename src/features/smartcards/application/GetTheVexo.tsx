import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import type { View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { isCardOnItsWay } from '../CustomerSmartcard';
import { useSmartcard } from '../useSmartcard';
import { FormRequestSmartcard } from './FormRequestSmartcard';
import { SmartcardProgress } from './SmartcardProgress';
import { useSmartcardApplication } from './useSmartcardApplication';

/** Lets a customer apply for a smartcard, and shows how far the application is. */
export const GetTheVexo = () => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation();
  const header = useRef<View>(null);
  useOnLoadFocus(header);
  const { smartcard, loading, fetchSmartcard } = useSmartcard();
  const { apply, isSubmitting, isApplied } = useSmartcardApplication(fetchSmartcard);

  return (
    <DefaultSafeAreaView edges={['top']}>
      <NavigationHeader
        focusRef={header}
        title={formatMessage('ticketsScreen.getTheVexo.title')}
        onGoBackPressed={navigation.goBack}
      />
      {isApplied || (smartcard && isCardOnItsWay(smartcard)) ? (
        <SmartcardProgress smartcardStatus={smartcard?.cardStatus} />
      ) : (
        <FormRequestSmartcard
          requireSmartcard
          isLoading={isSubmitting || loading}
          onSubmit={apply}
        />
      )}
    </DefaultSafeAreaView>
  );
};

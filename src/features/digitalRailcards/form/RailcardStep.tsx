import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useRef } from 'react';
import type { View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { CaretButton } from '@/components/buttons/CaretButton';
import { FormStep } from '@/components/forms/FormStep';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { BodyText } from '@/components/text/presets';
import { CaretButtonVariants } from '@/config/appearance';
import { Routes } from '@/config/routes';
import { ecommerceAnalytics } from '@/features/order/ecommerce/ecommerceAnalytics';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openInMenu } from '@/services/openInMenu';
import { useAnalytics } from '@/services/telemetry/useAnalytics';
import { useSelector } from '@/store/hooks';
import { CloseRailcards } from '../CloseRailcards';
import { getDRC } from '../digitalRailcardsSlice';

interface RailcardStepProps {
  /** What the step asks for. */
  question: string;
  children: ReactNode;
  isIncomplete?: boolean;
  onNext: () => void;
  /** Whether the arrow asks first, as it closes the form. */
  asksBeforeBack?: boolean;
  /** Where the cross leads, in place of the railcards on sale. */
  onClosed?: () => void;
}

const openCatalogue = openInMenu(Routes.DRC_NAVIGATION, { screen: Routes.DRC_ORDERING });

/** The page of each step in which a railcard is bought. */
export const RailcardStep = ({
  question,
  children,
  isIncomplete = false,
  onNext,
  asksBeforeBack = false,
  onClosed = openCatalogue,
}: RailcardStepProps) => {
  const formatMessage = useFormatMessage();
  const { goBack } = useNavigation();
  const { sendDrcRemoveFromCart } = useAnalytics();
  const { selectedRailcard, selectedYearsLength } = useSelector(getDRC).orderDRCDetails;
  const spokenTitle = useRef<View>(null);
  useOnLoadFocus(spokenTitle);
  const isKnown = Boolean(selectedRailcard.railcardCode);
  const title = isKnown
    ? formatMessage('drc.cardholderInfo.title', { drcName: selectedRailcard.railcardName })
    : formatMessage('drc.ordering.title');

  const close = () => {
    sendDrcRemoveFromCart(
      ecommerceAnalytics.drcRemoveFromCart({
        railcard: selectedRailcard,
        expiration: selectedYearsLength,
      }),
    );
    onClosed();
  };

  return (
    <FormStep
      spokenTitle={title}
      onGoBack={goBack}
      header={
        <NavigationHeader
          title={title}
          multiLine
          focusRef={spokenTitle}
          onGoBackPressed={goBack}
          alertOnBackPress={asksBeforeBack}
          alertModalType="formClose"
          rightSection={<CloseRailcards onClose={close} />}
        />
      }
      button={
        isKnown && (
          <CaretButton
            variant={CaretButtonVariants.PRIMARY}
            isCentered
            label={formatMessage('drc.cardholderInfo.continue')}
            accessibilityLabel={formatMessage('drc.cardholderInfo.continue.sr')}
            disabled={isIncomplete}
            onPress={onNext}
            testID="CONTINUE_BTN"
          />
        )
      }
    >
      {isKnown ? (
        <>
          <BodyText>{question}</BodyText>
          {children}
        </>
      ) : (
        <ScreenLoading />
      )}
    </FormStep>
  );
};

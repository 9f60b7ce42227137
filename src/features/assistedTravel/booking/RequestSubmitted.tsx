import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';
import { CaretButton } from '@/components/buttons/CaretButton';
import { Screen } from '@/components/layout/Screen';
import { BodyText, BoldText, TitleText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import { useRating } from '@/features/rating/useRating';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { useSession } from '@/services/session/useSession';
import { TickCircle } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { AssistedTravelParameters } from '../assistanceParameters';
import { HelplineButton } from '../home/HelplineButton';

type RequestSubmittedProps = NativeStackScreenProps<
  AssistedTravelParameters,
  typeof Routes.ASSIST_BOOKING_SUBMITTED
>;

const openFeedback = () => navigate(Routes.FEEDBACK_MODAL, { event: 'PASSENGER_ASSIST_BOOKED' });

/** Says that the request has arrived, and what follows. */
export const RequestSubmitted = ({ navigation, route }: RequestSubmittedProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const { isAuthenticated } = useSession();
  const { triggerRating } = useRating({ onNegative: openFeedback });
  const askForRating = useEffectEvent(triggerRating);
  useEffect(() => {
    askForRating();
  }, []);

  return (
    <Screen
      title={formatMessage('requestSubmittedScreen.screenTitle')}
      onGoBack={() => navigation.popTo(Routes.ASSISTED_TRAVEL)}
      rightSection={
        <HelplineButton onPress={() => navigation.navigate(Routes.ASSISTANCE_HELPLINES)} />
      }
    >
      <Centre>
        <TickCircle width={38} height={38} color={icon.positive} />
        <Heading role="heading">{formatMessage('requestSubmittedScreen.screenHeading')}</Heading>
      </Centre>
      <Texts>
        <BoldText role="heading">{formatMessage('requestSubmittedScreen.heading')}</BoldText>
        <BodyText>{formatMessage('requestSubmittedScreen.subheading')}</BodyText>
      </Texts>
      {isAuthenticated && (
        <>
          <BodyText>{formatMessage('requestSubmittedScreen.viewRequest.heading')}</BodyText>
          <CaretButton
            label={formatMessage('requestSubmittedScreen.viewRequest.button.label')}
            accessibilityLabel={formatMessage('requestSubmittedScreen.viewRequest.button.sr')}
            onPress={() => navigation.navigate(Routes.ASSIST_BOOKING_REQUEST, route.params)}
          />
        </>
      )}
    </Screen>
  );
};

const Centre = styled.View(({ theme }) => ({ alignItems: 'center', gap: theme.margins.md }));

const Heading = styled(TitleText)({ textAlign: 'center' });

const Texts = styled.View(({ theme }) => ({ gap: theme.margins.xs }));

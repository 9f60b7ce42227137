import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Screen } from '@/components/layout/Screen';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { ScreenError } from '@/components/status/ScreenError';
import { BodyText } from '@/components/text/presets';
import { MyAccountSections } from '@/config/account';
import { Routes } from '@/config/routes';
import { SmartcardStatus } from '@/config/smartcards';
import type { TicketsParameters } from '@/features/tickets/ticketsParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { isRefusedForGood } from '@/services/gateway/gatewayError';
import { navigate } from '@/services/navigation';
import { openInMenu } from '@/services/openInMenu';
import { useSession } from '@/services/session/useSession';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useTask } from '@/services/tasks/useTask';
import { styled } from '@/theme/styled';
import { ScanErrorModal } from '../scanning/ScanErrorModal';
import { useSmartcard } from '../useSmartcard';
import { WarningBox } from '../WarningBox';
import { HubRows } from './HubRows';
import { PersonalisedVexoSmartcard } from './PersonalisedVexoSmartcard';
import { VexoSmartcardCTA } from './VexoSmartcardCTA';

type VexoTicketsProps = NativeStackScreenProps<TicketsParameters, typeof Routes.VEXO_TICKETS>;

const openAccountTickets = openInMenu(Routes.MY_ACCOUNT, { section: MyAccountSections.TICKETS });

/** The home of the customer's smartcard. */
export const VexoTickets = ({ navigation, route }: VexoTicketsProps) => {
  const formatMessage = useFormatMessage();
  const { warningAtScanning } = useFeatureFlags();
  const { isAuthenticated } = useSession();
  const { smartcard, loading, error, fetchSmartcard } = useSmartcard();
  const { run: readAgain, isRunning: isReadingAgain } = useTask(() => fetchSmartcard());
  const ownCard = isAuthenticated && smartcard?.isrn ? smartcard : undefined;

  const renderCard = () => {
    if (ownCard) {
      return <PersonalisedVexoSmartcard smartcard={ownCard} />;
    }
    // Whoever has a card must not be invited to apply for another while it is unread.
    if (!smartcard && (loading || isReadingAgain)) {
      return <LoadingIndicator />;
    }
    if (!smartcard && error && !isRefusedForGood(error)) {
      return (
        <View>
          <ScreenError onRetry={readAgain} />
        </View>
      );
    }
    return (
      <VexoSmartcardCTA
        isAuthenticated={isAuthenticated}
        isPendingSmartcard={smartcard && smartcard.cardStatus !== SmartcardStatus.ACTIVE}
        navigation={navigation}
      />
    );
  };

  return (
    <Screen title={formatMessage('ticketsScreen.main.vexoSmartcard')}>
      <ScanErrorModal
        isVisible={Boolean(route.params?.scanError)}
        onDismiss={() => navigation.setParams({ scanError: null })}
      />
      {renderCard()}
      {warningAtScanning && <WarningBox />}
      <HubRows hasCard={ownCard !== undefined} navigation={navigation} />
      <View>
        <Title role="heading">{formatMessage('ticketsScreen.main.ticketsSection')}</Title>
        {!isAuthenticated && (
          <BodyText>{formatMessage('ticketsScreen.main.unloggedInfo')}</BodyText>
        )}
      </View>
      <PrimaryButton
        onPress={isAuthenticated ? openAccountTickets : () => navigate(Routes.AUTH_NAVIGATION)}
      >
        {formatMessage(
          isAuthenticated ? 'ticketsScreen.main.viewTicketsAccount' : 'ticketsScreen.main.login',
        )}
      </PrimaryButton>
    </Screen>
  );
};

const Title = styled(BodyText)(({ theme }) => ({ fontSize: theme.fontSizes.md4, fontWeight: 700 }));

import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { CaretButton } from '@/components/buttons/CaretButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { BodyText, TitleText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import { HelplineButton } from '@/features/assistedTravel/home/HelplineButton';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { openInMenu } from '@/services/openInMenu';
import { FaultCircle } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { FaultReportingParameters } from '../reportFaultParameters';

type FaultReportingProps = NativeStackScreenProps<
  FaultReportingParameters,
  typeof Routes.FAULT_REPORTING
>;

const reportFault = () => navigate(Routes.REPORT_FAULT_NAVIGATION);

/** Invites to report what is broken or dirty, and tells whom to call in an emergency. */
export const FaultReporting = ({ navigation }: FaultReportingProps) => {
  const formatMessage = useFormatMessage();
  const { menuScreen, shadow } = useTheme();
  return (
    <Screen
      title={formatMessage('faultReportingScreen.title')}
      rightSection={<HelplineButton onPress={openInMenu(Routes.CUSTOMER_SERVICE)} />}
    >
      <Invitation style={shadow}>
        <FaultCircle width={64} height={64} color={menuScreen.iconFaultColor} />
        <Words>{formatMessage('faultReportingScreen.advertising')}</Words>
      </Invitation>
      <PrimaryButton
        accessibilityLabel={formatMessage('faultReportingScreen.reportButton.sr')}
        onPress={reportFault}
      >
        {formatMessage('faultReportingScreen.reportButton')}
      </PrimaryButton>
      <TitleText role="heading">{formatMessage('faultReportingScreen.heading')}</TitleText>
      <CaretButton
        label={formatMessage('faultReportingScreen.emergencyButton')}
        accessibilityLabel={formatMessage('faultReportingScreen.emergencyButton.sr')}
        onPress={() => navigation.navigate(Routes.EMERGENCY_HELPLINES)}
      />
    </Screen>
  );
};

const Invitation = styled(Card)({ alignItems: 'center' });

const Words = styled(BodyText)({ textAlign: 'center' });

import { Screen } from '@/components/layout/Screen';
import { MenuItem } from '@/components/lists/MenuItem';
import { ActionModal } from '@/components/modals/ActionModal';
import { BodyText, BoldText, TitleText } from '@/components/text/presets';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openUrl } from '@/services/links';
import { navigate } from '@/services/navigation';
import { openOneClickDelayRepay } from '@/services/openOneClickDelayRepay';
import { useSession } from '@/services/session/useSession';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { TickCircle } from '@/theme/icons/alerts';
import { Ocdr } from '@/theme/icons/delayRepay';
import { OrderHistory } from '@/theme/icons/payment';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { ClaimScreenProps } from '../wizard/claimParameters';

const openTabs = () => navigate(Routes.TABS_NAVIGATION);

type ClaimSuccessProps = ClaimScreenProps<typeof Routes.DELAY_REPAY_CLAIM_SUCCESS>;

/** Confirms that claims were sent. No way leads back to them. */
export const ClaimSuccess = ({ navigation }: ClaimSuccessProps) => {
  const formatMessage = useFormatMessage();
  const { semantic, menuScreen } = useTheme();
  const { isAuthenticated } = useSession();
  const { enableOCDR } = useFeatureFlags();
  const submitted = formatMessage('drClaim.claimSuccess.submitted');

  const onClaimHistoryPress = () =>
    navigation.reset({ index: 0, routes: [{ name: Routes.DELAY_REPAY_CLAIMS }] });

  const history = {
    label: formatMessage('menuScreen.ocdrSection.history.text'),
    icon: OrderHistory,
    iconSectionColor: menuScreen.delayRepaySectionColor,
    showBorder: false,
  };
  return (
    <Screen
      title={formatMessage('drClaim.claimSuccess.title')}
      titleSRLabel={submitted}
      onGoBack={openTabs}
    >
      <Tick width={72} height={72} color={semantic.icon.positive} />
      <Heading role="heading">{submitted}</Heading>
      <BodyText>{formatMessage('drClaim.claimSuccess.subtitle1')}</BodyText>
      <BodyText>{formatMessage('drClaim.claimSuccess.subtitle2')}</BodyText>
      {Config.enableNativeDR ? (
        <MenuItem {...history} onPress={onClaimHistoryPress} />
      ) : (
        <ActionModal
          accessibilityLabel={history.label}
          accessibilityHintDestination={formatMessage(
            'menuScreen.ocdrSection.history.text.sr.hintDestination',
          )}
          accessibilityHintUrl={Config.ocdrHistoryUrl}
          onAgree={() => openUrl(Config.ocdrHistoryUrl)}
        >
          <MenuItem {...history} />
        </ActionModal>
      )}
      {enableOCDR && (
        <>
          <BoldText>{formatMessage('drClaim.claimSuccess.subtitle3')}</BoldText>
          <BodyText>{formatMessage('drClaim.claimSuccess.subtitle4')}</BodyText>
        </>
      )}
      {enableOCDR && isAuthenticated && (
        <MenuItem
          label={formatMessage('menuScreen.ocdrSection.main.text')}
          icon={Ocdr}
          iconSectionColor={menuScreen.delayRepaySectionColor}
          showBorder={false}
          onPress={openOneClickDelayRepay}
        />
      )}
    </Screen>
  );
};

const Tick = styled(TickCircle)(({ theme }) => ({
  alignSelf: 'center',
  marginTop: theme.margins.lg,
}));

const Heading = styled(TitleText)({ textAlign: 'center' });

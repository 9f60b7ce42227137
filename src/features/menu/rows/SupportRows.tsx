import { EventsAnalytics } from '@/config/analyticsNames';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { consentManagement } from '@/platform/vendors/consent';
import { openInMenu } from '@/services/openInMenu';
import { getConfig } from '@/services/settings/settingsSlice';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useSelector } from '@/store/hooks';
import { WarningOutline } from '@/theme/icons/alerts';
import { AlternateEmail, WebChat } from '@/theme/icons/contact';
import { Edit } from '@/theme/icons/controls';
import { LegalNotices, SettingsOutline } from '@/theme/icons/menu';
import { MenuRows, SectionTitle } from './MenuRows';

export const SupportRows = () => {
  const formatMessage = useFormatMessage();
  const { enableWebchat, enableFaultReporting } = useFeatureFlags();
  const { webchat } = useSelector(getConfig);

  const changeConsent = async () => {
    try {
      await consentManagement.showSecondLayer();
    } catch {
      return;
    }
    showSystemAlert(
      formatMessage('menuScreen.usercentrics.attention'),
      formatMessage('menuScreen.usercentrics.restartApp'),
    );
  };

  return (
    <>
      <SectionTitle title="menuScreen.title.AccountSupport" />
      <MenuRows
        color="supportSectionColor"
        rows={[
          {
            label: 'menuScreen.webchatButton.text',
            icon: WebChat,
            isShown: enableWebchat,
            showBorder: false,
            event: EventsAnalytics.TAP_WEBCHAT,
            opens: {
              address: webchat?.url,
              destination: 'menuScreen.webchatButton.text.sr.hintDestination',
            },
          },
          {
            label: 'menuScreen.helpButton.text',
            icon: AlternateEmail,
            event: EventsAnalytics.TAP_CUSTOMER_SERVICE_ITEM,
            opens: openInMenu(Routes.CUSTOMER_SERVICE),
          },
          {
            label: 'menuScreen.faultButton.text',
            icon: WarningOutline,
            isShown: enableFaultReporting,
            event: EventsAnalytics.TAP_FAULT_REPORT_ITEM,
            opens: openInMenu(Routes.FAULT_REPORTING),
          },
          {
            label: 'menuScreen.settingsButton.text',
            icon: SettingsOutline,
            event: EventsAnalytics.TAP_SETTINGS_MENU_ITEM,
            opens: openInMenu(Routes.SETTINGS),
          },
          {
            label: 'menuScreen.privacySettingsButton.text',
            icon: Edit,
            isShown: Boolean(Config.userCentricsSettingsId),
            opens: changeConsent,
          },
          {
            label: 'menuScreen.legalNoticesButton.text',
            icon: LegalNotices,
            event: EventsAnalytics.TAP_LEGAL_NOTIECES_MENU_ITEM,
            opens: openInMenu(Routes.LEGAL_NOTICES),
          },
        ]}
      />
    </>
  );
};

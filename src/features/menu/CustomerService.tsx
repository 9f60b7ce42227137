import { CaretButton } from '@/components/buttons/CaretButton';
import { ContactRow } from '@/components/contacts/ContactRow';
import { EmergencyContacts } from '@/components/contacts/EmergencyContacts';
import { InformationSection, InformationText } from '@/components/layout/InformationSection';
import { Screen } from '@/components/layout/Screen';
import { ActionModal } from '@/components/modals/ActionModal';
import { BaseText } from '@/components/text/BaseText';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openDialer, openMessageApp, openWhatsApp } from '@/services/links';
import { Phone, TextRelay, WhatsApp } from '@/theme/icons/contact';
import { XLogo } from '@/theme/pictures/pictures';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { WebPageRow } from './WebPageRow';

/** Every way to reach the operator, and whom to call in an emergency. */
export const CustomerService = () => {
  const formatMessage = useFormatMessage();
  const { semantic } = useTheme();
  const {
    isQuindle,
    contactUsFormUrl,
    customerServicePhoneNumber: phoneNumber,
    customerServiceTextRelayNumber: textPhoneNumber,
    twitterHandle,
    twitterUrl,
    whatsAppNumber,
  } = useConfig();

  return (
    <Screen
      title={formatMessage('customerServiceScreen.title')}
      titleSRLabel={formatMessage('customerServiceScreen.sr.title')}
    >
      <InformationText>{formatMessage('customerServiceScreen.subtitle')}</InformationText>
      <InformationSection title={formatMessage('customerServiceScreen.onlineSectionTitle')}>
        <WebPageRow
          label={formatMessage('customerServiceScreen.onlineForm')}
          srLabel={formatMessage('customerServiceScreen.sr.onlineForm')}
          destination={formatMessage('customerServiceScreen.sr.onlineForm.hintDestination')}
          url={contactUsFormUrl}
        />
      </InformationSection>
      {!isQuindle && (
        <>
          <InformationSection title={formatMessage('customerServiceScreen.phoneSectionTitle')}>
            <ContactRow
              label={phoneNumber}
              srLabel={formatMessage('customerServiceScreen.sr.phoneNumber', { phoneNumber })}
              icon={Phone}
              onPress={() => openDialer(phoneNumber)}
            />
          </InformationSection>
          <InformationSection title={formatMessage('customerServiceScreen.textRelaySectionTitle')}>
            <ContactRow
              label={textPhoneNumber}
              srLabel={formatMessage('customerServiceScreen.sr.textRelayNumber', {
                textPhoneNumber,
              })}
              icon={TextRelay}
              onPress={() => openMessageApp(textPhoneNumber)}
            />
          </InformationSection>
        </>
      )}
      <InformationSection title={formatMessage('customerServiceScreen.twitterSectionTitle')}>
        <WebPageRow
          label={
            <TwitterLabel>
              {formatMessage('customerServiceScreen.twitter')}
              <TwitterHandle>{twitterHandle}</TwitterHandle>
            </TwitterLabel>
          }
          srLabel={formatMessage('customerServiceScreen.sr.twitter', { twitterHandle })}
          destination={formatMessage('customerServiceScreen.sr.twitter.hintDestination')}
          url={twitterUrl}
          icon={<XLogo style={{ width: 24, height: 24 }} />}
        />
      </InformationSection>
      {!!whatsAppNumber && (
        <InformationSection title={formatMessage('customerServiceScreen.whatsappSectionTitle')}>
          <ActionModal
            modalType="external"
            accessibilityLabel={formatMessage('customerServiceScreen.sr.whatsApp')}
            accessibilityHintDestination={formatMessage(
              'customerServiceScreen.sr.whatsApp.hintDestination',
            )}
            onAgree={() => openWhatsApp(whatsAppNumber)}
          >
            <CaretButton
              label={formatMessage('customerServiceScreen.whatsApp', { whatsAppNumber })}
              icon={<WhatsApp width={24} height={24} color={semantic.icon.primary} />}
            />
          </ActionModal>
        </InformationSection>
      )}
      {!isQuindle && (
        <InformationSection title={formatMessage('customerServiceScreen.postalAddressTitle')}>
          <InformationText>{formatMessage('customerServiceScreen.postalAddress')}</InformationText>
        </InformationSection>
      )}
      <LargeTitle role="heading">
        {formatMessage('customerServiceScreen.emergencyHelplines')}
      </LargeTitle>
      <EmergencyContacts />
    </Screen>
  );
};

const TwitterLabel = styled(BaseText)(({ theme }) => ({
  flex: 1,
  minWidth: 0,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 500,
}));

const TwitterHandle = styled(BaseText)(({ theme }) => ({ color: theme.semantic.text.secondary }));

const LargeTitle = styled(BaseText)(({ theme }) => ({
  marginTop: theme.margins.sm,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.lg,
  fontWeight: 700,
}));

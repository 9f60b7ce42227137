import type { ReactNode } from 'react';
import { BodyText, SecondaryText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Phone } from '@/theme/icons/contact';
import { Home } from '@/theme/icons/tabs';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { AccessibilityProfile } from './AccessibilityProfile';
import { useAccessibilityProfile } from './useAccessibilityProfile';

const Line = ({ spoken, children }: { spoken?: string; children: ReactNode }) => (
  <Row accessible role={spoken ? 'group' : undefined} aria-label={spoken}>
    {children}
  </Row>
);

/** How to reach the passenger, and which way they prefer. */
export const ContactLines = ({ profile }: { profile: AccessibilityProfile }) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const { email, contactNumber = '', contactMethod } = profile;
  const { addressLine1, addressLine2, town, postCode } = profile;
  const { getFormattedAddress } = useAccessibilityProfile();

  const speak = (text: string, method: typeof contactMethod) =>
    contactMethod === method ? `${text} ${formatMessage('profileOverview.contactMethod')}` : text;

  return (
    <>
      {email ? (
        <Line spoken={speak(formatMessage('profileOverview.email.sr', { email }), 'email')}>
          <Texts>
            <BodyText>{email}</BodyText>
            {contactMethod === 'email' && (
              <SecondaryText>
                {formatMessage('customerDetails.methodOfContact').trim()}
              </SecondaryText>
            )}
          </Texts>
        </Line>
      ) : null}
      <Line
        spoken={speak(formatMessage('profileOverview.phone.sr', { phone: contactNumber }), 'phone')}
      >
        <Phone width={18} height={18} color={icon.primary} />
        <Texts>
          <BodyText>{contactNumber}</BodyText>
        </Texts>
      </Line>
      <Line>
        <Home width={18} height={18} color={icon.primary} />
        <Texts>
          <BodyText>{getFormattedAddress(addressLine1, addressLine2, town, postCode)}</BodyText>
        </Texts>
      </Line>
    </>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const Texts = styled.View({ flex: 1 });

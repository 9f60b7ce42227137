import { useCallback } from 'react';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { ModalPage } from '@/components/modals/ModalPage';
import { ScreenError } from '@/components/status/ScreenError';
import { Config } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { PageView } from '@/platform/webView';
import { handleExternalLinks } from '@/services/webView/externalLinks';
import { createCaptchaPage, readCaptchaMessage } from './captchaPage';

interface CaptchaProps {
  isVisible: boolean;
  onClose: () => void;
  /** Called with the token that proves the answer. */
  onVerify: (token: string) => void;
  /** Called when the answer has expired, or the challenge cannot be shown. */
  onFailure: () => void;
}

/** Lets the customer show that no program sends the claims. */
export const Captcha = ({ isVisible, onClose, onVerify, onFailure }: CaptchaProps) => {
  const title = useFormatMessage()('drClaim.claimDetails.captcha');
  const { recaptchaKey, recaptchaBaseUrl = '' } = Config;

  const receive = useCallback(
    (text: string) => {
      const message = readCaptchaMessage(text);
      if (message && 'token' in message) {
        onVerify(message.token);
      } else if (message) {
        onFailure();
      }
    },
    [onVerify, onFailure],
  );

  return (
    <ModalPage isVisible={isVisible} onClose={onClose} label={title} testID="CAPTCHA">
      <NavigationHeader title={title} multiLine onGoBackPressed={onClose} />
      <PageView
        address={recaptchaBaseUrl}
        html={createCaptchaPage(recaptchaKey)}
        shouldLoad={(address, navigationType) =>
          handleExternalLinks(address, navigationType, recaptchaBaseUrl)
        }
        onMessage={receive}
        renderError={() => <ScreenError errorMsg="general.badInternet" onClickButton={onClose} />}
      />
    </ModalPage>
  );
};

import { Screen } from '@/components/layout/Screen';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { WebPageRow } from './WebPageRow';

export const LegalNotices = () => {
  const formatMessage = useFormatMessage();
  const { privacyPolicyUrl, cookiesPolicyUrl, termsOfUseUrl } = useConfig();
  const pages = [
    ['privacyPolicy', privacyPolicyUrl],
    ['cookiePolicy', cookiesPolicyUrl],
    ['TermsOfUse', termsOfUseUrl],
  ] as const;

  return (
    <Screen
      title={formatMessage('legalNoticesScreen.title')}
      titleSRLabel={formatMessage('legalNoticesScreen.sr.title')}
    >
      {pages.map(([page, url]) => {
        const label = formatMessage(`legalNoticesScreen.main.${page}`);
        return (
          <WebPageRow
            key={page}
            label={label}
            srLabel={label}
            destination={formatMessage(`legalNoticesScreen.main.${page}.sr.hintDestination`)}
            url={url}
          />
        );
      })}
    </Screen>
  );
};

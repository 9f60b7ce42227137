import type { ReactNode } from 'react';
import { HTMLRenderer } from '@/components/layout/HTMLRenderer';
import { InfoPage } from '@/components/modals/InfoPage';
import { PageLink } from '@/components/modals/PageLink';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { ServiceNotice } from './bulletinRules';

interface BulletinPageProps {
  /** Opens the page when pressed. */
  trigger: ReactNode;
  bulletin: ServiceNotice;
  /** The type and the title. */
  heading: ReactNode;
}

/** A whole bulletin, with its description and a link to more. */
export const BulletinPage = ({ trigger, bulletin, heading }: BulletinPageProps) => {
  const formatMessage = useFormatMessage();
  const { description = '', url = '' } = typeof bulletin === 'string' ? {} : bulletin;
  return (
    <InfoPage
      trigger={trigger}
      label={formatMessage('commonJourneyDetails.bulletinsModal.title')}
      goBackSRLabel={formatMessage('messagesScreen.bannerModal.sr.goBack')}
    >
      {heading}
      {description !== '' && <HTMLRenderer source={description} />}
      {url !== '' && (
        <PageLink label={formatMessage('commonJourneyDetails.bulletinsModal.cta')} url={url} />
      )}
    </InfoPage>
  );
};

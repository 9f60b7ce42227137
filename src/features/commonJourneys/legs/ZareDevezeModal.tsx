import type { ReactNode } from 'react';
import { Legend } from '@/components/layout/Legend';
import { InfoPage } from '@/components/modals/InfoPage';
import { PageLink } from '@/components/modals/PageLink';
import { useConfig } from '@/config/Config';
import { TsaInfoKey } from '@/config/liveBoards';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { seatingIcons } from './seatingIcons';

/** Explains how full trains usually are. A press on `children` opens it. */
export const ZareDevezeModal = ({ children }: { children: ReactNode }) => {
  const formatMessage = useFormatMessage();
  const { zareDevezeUrl } = useConfig();
  return (
    <InfoPage
      trigger={children}
      title={formatMessage('zareDevezeModal.title')}
      goBackSRLabel={formatMessage('zareDevezeModal.back')}
    >
      <Legend
        text={formatMessage('zareDevezeModal.description')}
        signs={Object.values(TsaInfoKey).map((level) => ({
          Icon: seatingIcons[level],
          text: formatMessage(`zareDeveze.${level}.label`),
        }))}
      />
      {zareDevezeUrl && (
        <PageLink
          label={formatMessage('zareDevezeModal.moreInfo.label')}
          url={zareDevezeUrl}
          destination={formatMessage('zareDevezeModal.title.sr.hintDestination')}
        />
      )}
    </InfoPage>
  );
};

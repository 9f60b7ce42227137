/*
 * Opens an information page with a legend of the seating levels, each as an icon with its label.
 * The table of levels sets both the pairs and their order on the page. A link to further reading
 * follows if the configuration has an address for it.
 */
import type { ReactNode } from 'react';
import { Legend } from '@/components/layout/Legend';
import { InfoPage } from '@/components/modals/InfoPage';
import { PageLink } from '@/components/modals/PageLink';
import { useConfig } from '@/config/Config';
import { TsaInfoKey } from '@/config/liveBoards';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import {
  TsaGreenDark,
  TsaGreenLight,
  TsaOrange,
  TsaRed,
  TsaYellow,
} from '@/theme/icons/seatAvailability';

/** From the emptiest train to the fullest. */
const levels = [
  [TsaInfoKey.GREEN_DARK, TsaGreenDark],
  [TsaInfoKey.GREEN_LIGHT, TsaGreenLight],
  [TsaInfoKey.YELLOW, TsaYellow],
  [TsaInfoKey.ORANGE, TsaOrange],
  [TsaInfoKey.RED, TsaRed],
] as const;

/** Explains how full trains usually are. A press on `children` opens it. */
export const ZareDevezeModal = ({ children }: { children: ReactNode }) => {
  const formatMessage = useFormatMessage();
  // May be empty, in which case the page ends after the legend.
  const { zareDevezeUrl } = useConfig();
  // The labels use the same message keys as the spoken text of a service row, so the legend and
  // the rows name a level alike. A new level needs an entry in the table and a message under its
  // key.
  return (
    <InfoPage
      trigger={children}
      title={formatMessage('zareDevezeModal.title')}
      goBackSRLabel={formatMessage('zareDevezeModal.back')}
    >
      <Legend
        text={formatMessage('zareDevezeModal.description')}
        signs={levels.map(([level, Icon]) => ({
          Icon,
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

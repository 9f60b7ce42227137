/*
 * Makes its children the trigger of an information page with a legend of signs, the text about
 * booking help and a link to further information. The page hands its content a `close` function,
 * which goes on to `StepFreeAssistance` so that the link there can dismiss the page before it
 * navigates.
 */
import type { ReactNode } from 'react';
import { Legend } from '@/components/layout/Legend';
import { InfoPage } from '@/components/modals/InfoPage';
import { PageLink } from '@/components/modals/PageLink';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { StepFreeGreen, StepFreeOrange, StepFreeRed } from '@/theme/icons/accessibility';
import { StepFreeAssistance } from './StepFreeAssistance';

/**
 * Pairs a part of the message key with its icon, in the order of display. `as const` keeps the
 * keys as literal types, so that the key built from `level` is checked as a known message instead
 * of being a plain string.
 */
const levels = [
  ['stepFreeGreen', StepFreeGreen],
  ['stepFreeOrange', StepFreeOrange],
  ['stepFreeRed', StepFreeRed],
] as const;

/** Explains the three levels of access. A press on `children` opens it. */
export const StepFreeModal = ({ children }: { children: ReactNode }) => {
  const formatMessage = useFormatMessage();
  const { stepFreeUrl } = useConfig();
  return (
    <InfoPage
      trigger={children}
      title={formatMessage('stepFreeModal.title')}
      goBackSRLabel={formatMessage('stepFreeModal.back')}
    >
      {(close) => (
        <>
          <Legend
            text={formatMessage('stepFreeModal.description')}
            signs={levels.map(([level, Icon]) => ({
              Icon,
              text: formatMessage(`stepFreeModal.${level}.label`),
            }))}
          />
          <StepFreeAssistance onLeave={close} />
          <PageLink
            label={formatMessage('stepFreeModal.moreInfo.label')}
            url={stepFreeUrl}
            destination={formatMessage('stepFreeModal.title.sr.hintDestination')}
          />
        </>
      )}
    </InfoPage>
  );
};

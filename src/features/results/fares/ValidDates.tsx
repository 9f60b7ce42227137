/*
 * Lists when a fare is valid, with up to one line for each direction. The dates pass through
 * formatValidityDate, which gives an empty string for a missing or invalid date, and that empty
 * string is what hides a line.
 */
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { FareValidity } from '@/model/journeyPlan/Fare';
import { styled } from '@/theme/styled';
import { MutedTerms, Terms } from './conditionsLayout';
import { formatValidityDate } from './fareConditions';

interface ValidDatesProps {
  outward?: FareValidity;
  back?: FareValidity;
}

export const ValidDates = ({ outward, back }: ValidDatesProps) => {
  const formatMessage = useFormatMessage();
  const outwardDate = formatValidityDate(outward?.from);
  const backDate = formatValidityDate(back?.from);
  // The Set merges equal dates and the filter drops empty ones, so a ticket valid back from and
  // until the same day shows one date, not "date - date". The start date alone decides whether the
  // line appears.
  const backDates = [...new Set([backDate, formatValidityDate(back?.until)])].filter(Boolean);

  return (
    <Lines>
      {outwardDate !== '' && (
        <Line>
          <Terms>{formatMessage('moreInfoScreen.outbound')}</Terms>
          <MutedTerms>{outwardDate}</MutedTerms>
        </Line>
      )}
      {backDate !== '' && (
        <Line>
          <Terms>{formatMessage('moreInfoScreen.return')}</Terms>
          <MutedTerms>{backDates.join(' - ')}</MutedTerms>
        </Line>
      )}
    </Lines>
  );
};

const Lines = styled.View(({ theme }) => ({ gap: theme.margins.xs }));

const Line = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  justifyContent: 'space-between',
  columnGap: theme.margins.sm,
}));

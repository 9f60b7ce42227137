import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { FareValidity } from '@/model/journeyPlan/Fare';
import { styled } from '@/theme/styled';
import { SecondaryText, Text } from './conditionsLayout';
import { formatValidityDate } from './fareConditions';

interface ValidDatesProps {
  outward?: FareValidity;
  back?: FareValidity;
}

export const ValidDates = ({ outward, back }: ValidDatesProps) => {
  const formatMessage = useFormatMessage();
  const outwardDate = formatValidityDate(outward?.from);
  const backDate = formatValidityDate(back?.from);
  const backDates = [...new Set([backDate, formatValidityDate(back?.until)])].filter(Boolean);

  return (
    <Lines>
      {outwardDate !== '' && (
        <Line>
          <Text>{formatMessage('moreInfoScreen.outbound')}</Text>
          <SecondaryText>{outwardDate}</SecondaryText>
        </Line>
      )}
      {backDate !== '' && (
        <Line>
          <Text>{formatMessage('moreInfoScreen.return')}</Text>
          <SecondaryText>{backDates.join(' - ')}</SecondaryText>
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

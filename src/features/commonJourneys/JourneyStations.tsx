import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import type { CommonJourneyStations } from './CommonJourney';

/** The stations of a journey, one below the other. */
export const JourneyStations = ({ from, to, via }: CommonJourneyStations) => {
  const formatMessage = useFormatMessage();
  return (
    <>
      <Name>{from.name}</Name>
      <Text>
        {`${formatMessage('commonJourneyItem.to')} `}
        <Name>{to.name}</Name>
      </Text>
      {via?.name && (
        <Text>
          {`${formatMessage('commonJourneyItem.via')} `}
          <Name>{via.name}</Name>
        </Text>
      )}
    </>
  );
};

const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
}));

const Name = styled(Text)({ fontWeight: 700 });

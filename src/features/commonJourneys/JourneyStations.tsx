/*
 * Writes the names of a journey's stations in bold, with the translated words for "to" and "via"
 * in normal weight before them.
 */
import { BodyText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import type { CommonJourneyStations } from './CommonJourney';

/** The stations of a journey, one below the other. */
export const JourneyStations = ({ from, to, via }: CommonJourneyStations) => {
  const formatMessage = useFormatMessage();
  // The space after each translated word is added here, so the messages need none at their end.
  // Without a `via`, or with an empty name, the third line is left out.
  return (
    <>
      <Name>{from.name}</Name>
      <BodyText>
        {`${formatMessage('commonJourneyItem.to')} `}
        <Name>{to.name}</Name>
      </BodyText>
      {via?.name && (
        <BodyText>
          {`${formatMessage('commonJourneyItem.via')} `}
          <Name>{via.name}</Name>
        </BodyText>
      )}
    </>
  );
};

const Name = styled(BodyText)({ fontWeight: 700 });

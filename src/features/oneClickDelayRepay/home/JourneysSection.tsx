import { CaretButton } from '@/components/buttons/CaretButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Card } from '@/components/layout/Card';
import { BodyText, TitleText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openRegularJourneyForm } from '../regularJourneys/openRegularJourneyForm';
import type { OCDRFavoriteJourneyList } from '../regularJourneys/requests';

interface JourneysSectionProps {
  favoriteJourneys?: OCDRFavoriteJourneyList;
  onManage: () => void;
}

/** The way to the regular journeys, or what they are good for. */
export const JourneysSection = ({ favoriteJourneys, onManage }: JourneysSectionProps) => {
  const formatMessage = useFormatMessage();
  return favoriteJourneys?.journeys?.length ? (
    <>
      <TitleText role="heading">{formatMessage('oneClickDR.home.regularJourneysTitle')}</TitleText>
      <CaretButton
        label={formatMessage('oneClickDR.home.manageButton')}
        accessibilityLabel={formatMessage('oneClickDR.home.manageButton.sr')}
        onPress={onManage}
      />
    </>
  ) : (
    <Card>
      <TitleText role="heading">{formatMessage('oneClickDR.home.detailsHeading')}</TitleText>
      <BodyText>{formatMessage('oneClickDR.home.details')}</BodyText>
      <PrimaryButton
        accessibilityLabel={formatMessage('oneClickDR.home.addJourney.sr')}
        onPress={() => openRegularJourneyForm({ favoriteJourneys })}
      >
        {formatMessage('oneClickDR.home.addJourney')}
      </PrimaryButton>
    </Card>
  );
};

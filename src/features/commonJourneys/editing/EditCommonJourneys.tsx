import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Screen } from '@/components/layout/Screen';
import { BaseText } from '@/components/text/BaseText';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getRealTimeJourneyUniqueKey } from '@/model/live/journeyTexts';
import { useSelector } from '@/store/hooks';
import { PinFilled } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { AddCommonJourneyModal } from '../AddCommonJourneyModal';
import { getPinnedCommonJourneys } from '../selectors';
import type { EditCommonJourneysParameters } from './editParameters';
import { PinnedJourneyItem } from './PinnedJourneyItem';

interface EditCommonJourneysProps {
  route: { params: EditCommonJourneysParameters };
}

/** Keeps listing what it unpins, so that it can be pinned again. */
export const EditCommonJourneys = ({ route: { params } }: EditCommonJourneysProps) => {
  const formatMessage = useFormatMessage();
  const { maxPinCommonJourneys } = useConfig();
  const hasRoom = useSelector(
    (state) => getPinnedCommonJourneys(state).length < maxPinCommonJourneys,
  );

  return (
    <Screen
      title={formatMessage('editCommonJourneysScreen.title')}
      goBackSRLabel={formatMessage('editCommonJourneysScreen.sr.goBack')}
      gap="md"
    >
      <Text>{formatMessage('editCommonJourneysScreen.subTitle')}</Text>
      {params.commonJourneys.map((journey) => (
        <PinnedJourneyItem key={getRealTimeJourneyUniqueKey(journey)} journey={journey} />
      ))}
      <Text>
        {formatMessage('editCommonJourneysScreen.bottomInfoText', { maxPinCommonJourneys })}
      </Text>
      {hasRoom && (
        <AddCommonJourneyModal editingJourneys>
          <PrimaryButton icon={PinFilled}>
            {formatMessage('homeScreen.widgets.commonJourneys.pinAnotherJourney')}
          </PrimaryButton>
        </AddCommonJourneyModal>
      )}
    </Screen>
  );
};

const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
}));

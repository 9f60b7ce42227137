/*
 * Lists the journeys handed over in the route parameters, each with its own pin switch, and offers
 * to pin another while there is room. Two sources are at work: the rows come from the parameters
 * and stay put, while the room left comes from the store and changes with each pin. A journey
 * added through the modal is therefore not added to these rows.
 */
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Screen } from '@/components/layout/Screen';
import { SecondaryText } from '@/components/text/presets';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getRealTimeJourneyUniqueKey } from '@/model/live/journeyTexts';
import { useSelector } from '@/store/hooks';
import { PinFilled } from '@/theme/icons/controls';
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
  // The selector gives a boolean, so this screen renders again only when the answer flips. With a
  // limit of 2, two pinned journeys give false, and unpinning one gives 1 < 2, so the button
  // appears.
  const hasRoom = useSelector(
    (state) => getPinnedCommonJourneys(state).length < maxPinCommonJourneys,
  );

  return (
    <Screen
      title={formatMessage('editCommonJourneysScreen.title')}
      goBackSRLabel={formatMessage('editCommonJourneysScreen.sr.goBack')}
      gap="md"
    >
      <SecondaryText>{formatMessage('editCommonJourneysScreen.subTitle')}</SecondaryText>
      {params.commonJourneys.map((journey) => (
        <PinnedJourneyItem key={getRealTimeJourneyUniqueKey(journey)} journey={journey} />
      ))}
      <SecondaryText>
        {formatMessage('editCommonJourneysScreen.bottomInfoText', { maxPinCommonJourneys })}
      </SecondaryText>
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

import { useRef } from 'react';
import type { View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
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
  navigation: { goBack: () => void };
  route: { params: EditCommonJourneysParameters };
}

/** Keeps listing what it unpins, so that it can be pinned again. */
export const EditCommonJourneys = ({ navigation, route: { params } }: EditCommonJourneysProps) => {
  const formatMessage = useFormatMessage();
  const { maxPinCommonJourneys } = useConfig();
  const hasRoom = useSelector(
    (state) => getPinnedCommonJourneys(state).length < maxPinCommonJourneys,
  );
  const header = useRef<View>(null);
  useOnLoadFocus(header);

  return (
    <DefaultSafeAreaView edges={['top', 'left', 'right']}>
      <NavigationHeader
        title={formatMessage('editCommonJourneysScreen.title')}
        goBackSRLabel={formatMessage('editCommonJourneysScreen.sr.goBack')}
        onGoBackPressed={navigation.goBack}
        focusRef={header}
      />
      <Content>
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
      </Content>
    </DefaultSafeAreaView>
  );
};

const Content = styled.ScrollView.attrs(({ theme }) => ({
  keyboardShouldPersistTaps: 'handled' as const,
  contentContainerStyle: { gap: theme.margins.md, padding: theme.paddings.md, paddingTop: 0 },
}))({ flex: 1 });

const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
}));

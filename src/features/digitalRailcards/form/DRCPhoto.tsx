import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { BodyText, BoldText } from '@/components/text/presets';
import { DRC_PHOTO_REQUIREMENTS } from '@/config/digitalRailcards';
import { Routes } from '@/config/routes';
import type { LoginParameters } from '@/features/account/authParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { useSession } from '@/services/session/useSession';
import { useDevMessages } from '@/services/settings/useDevMessages';
import { useDispatch, useSelector } from '@/store/hooks';
import { Tick } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { getDRC, setOrderDRCDetailsPhoto } from '../digitalRailcardsSlice';
import type { RailcardFormParameters } from '../railcardsParameters';
import { DRCPhotoMockup, type HolderPhotos } from './DRCPhotoMockup';
import { RailcardStep } from './RailcardStep';

/** The form stays open below the sign-in, which comes back to it. */
const signIn = () => {
  const login: LoginParameters = {
    redirectData: [Routes.DRC_FORM, { screen: Routes.DRC_PHOTO }],
  };
  navigate(Routes.AUTH_NAVIGATION, { screen: Routes.LOGIN, params: login });
};

type DRCPhotoProps = NativeStackScreenProps<RailcardFormParameters, typeof Routes.DRC_PHOTO>;

/** Asks for the holders' photos. */
export const DRCPhoto = ({ navigation }: DRCPhotoProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { positive } = useTheme().semantic.icon;
  const { isAuthenticated } = useSession();
  const { sendDevMessage } = useDevMessages();
  const order = useSelector(getDRC).orderDRCDetails;
  // Going on replaces them in the order, but whoever comes back still renews the same railcard.
  const [{ primaryPhotoUri, secondaryPhotoUri }] = useState(order);
  const [photos, setPhotos] = useState<HolderPhotos>({});
  const isMulty = order.cardholderInfo.secondaryFirstName !== '';
  const isIncomplete = !order.isRenewing && (!photos.primary || (isMulty && !photos.secondary));

  const goOn = () => {
    if (!isAuthenticated) {
      signIn();
      return;
    }
    const primary = photos.primary?.uri;
    const secondary = photos.secondary?.uri;
    dispatch(setOrderDRCDetailsPhoto({ primaryPhotoUri: primary, secondaryPhotoUri: secondary }));
    sendDevMessage(['DRC photo URIs', 'primaryUri', primary, 'secondaryUri', secondary].join('\n'));
    navigation.navigate(Routes.DRC_PAYMENT);
  };

  return (
    <RailcardStep
      question={formatMessage('drc.photo.subTitle', { isMulty })}
      isIncomplete={isIncomplete}
      onNext={goOn}
    >
      <DRCPhotoMockup
        {...order}
        primaryPhotoUri={primaryPhotoUri}
        secondaryPhotoUri={secondaryPhotoUri}
        photos={photos}
        onChange={setPhotos}
      />
      <BoldText role="heading">{formatMessage('drc.photo.requirementsTitle')}</BoldText>
      {DRC_PHOTO_REQUIREMENTS.map((id) => (
        <Requirement key={id}>
          <Tick width={16} height={16} color={positive} style={{ marginTop: 2 }} />
          <RequirementText>{formatMessage(id)}</RequirementText>
        </Requirement>
      ))}
    </RailcardStep>
  );
};

const Requirement = styled.View(({ theme }) => ({ flexDirection: 'row', gap: theme.margins.sm }));

const RequirementText = styled(BodyText)({ flex: 1 });

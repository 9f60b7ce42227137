import { Image, Pressable } from 'react-native';
import { PdfModal } from '@/components/modals/PdfModal';
import { BodyText } from '@/components/text/presets';
import { MAGAZINE_WIDGET_REDIRECT_VALUES } from '@/config/home';
import { FirebaseRemoteConfig } from '@/config/remoteConfig';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { openOneClickDelayRepay } from '@/services/openOneClickDelayRepay';
import { useFirebaseRemoteConfig } from '@/services/remoteConfig';
import { useSelector } from '@/store/hooks';
import { styled } from '@/theme/styled';
import { getDashboard } from '../dashboardSlice';

const ways: Readonly<Record<string, (() => void) | undefined>> = {
  [MAGAZINE_WIDGET_REDIRECT_VALUES.PLAN_AND_BUY_TAB]: () => navigate(Routes.PLAN),
  [MAGAZINE_WIDGET_REDIRECT_VALUES.TICKET_WALLET_TAB]: () => navigate(Routes.TICKETS),
  [MAGAZINE_WIDGET_REDIRECT_VALUES.LIVE_TAB]: () => navigate(Routes.LIVE),
  [MAGAZINE_WIDGET_REDIRECT_VALUES.OCDR]: openOneClickDelayRepay,
};

const asText = (value: unknown) => (typeof value === 'string' ? value : '');

/** The passengers' magazine, or whatever else the operator wants to point to. */
export const MagazineWidget = () => {
  const formatMessage = useFormatMessage();
  const { showMagazineWidget } = useSelector(getDashboard);
  const magazine = useFirebaseRemoteConfig(FirebaseRemoteConfig.MAGAZINE, 'object');
  const imageUrl = asText(magazine?.imageUrl);
  const description = asText(magazine?.description);
  const screenToNavigate = asText(magazine?.screenToNavigate);
  const srTitle = asText(magazine?.srTitle);
  if (!showMagazineWidget || !(imageUrl || description)) {
    return null;
  }

  const card = (
    <Card>
      {imageUrl !== '' && <Picture source={{ uri: imageUrl }} />}
      {description !== '' && (
        <TextBlock>
          <BodyText>{description}</BodyText>
        </TextBlock>
      )}
    </Card>
  );
  return screenToNavigate ? (
    <Pressable role="link" aria-label={srTitle} onPress={ways[screenToNavigate]}>
      {card}
    </Pressable>
  ) : (
    <PdfModal
      pdfUrl={asText(magazine?.url)}
      srTrigger={srTitle}
      title={asText(magazine?.title)}
      close={formatMessage('homeScreen.widgets.magazine.modal.close')}
      error={formatMessage('homeScreen.widgets.magazine.modal.error')}
    >
      {card}
    </PdfModal>
  );
};

const Card = styled.View(({ theme }) => ({
  borderWidth: 2,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
  overflow: 'hidden',
}));

const Picture = styled(Image)({ width: '100%', aspectRatio: 1.5 });

const TextBlock = styled.View(({ theme }) => ({ padding: theme.paddings.md }));

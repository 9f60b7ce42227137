import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ActionModal } from '@/components/modals/ActionModal';
import { BaseText } from '@/components/text/BaseText';
import { Config } from '@/config/Config';
import { MenuRoutes, Routes } from '@/config/routes';
import type { TicketsParameters } from '@/features/tickets/ticketsParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openUrl } from '@/services/links';
import { navigate } from '@/services/navigation';
import { VexoSmartcardGateTap } from '@/theme/pictures/pictures';
import { styled } from '@/theme/styled';

interface VexoSmartcardCTAProps {
  isAuthenticated?: boolean;
  isPendingSmartcard?: boolean;
  navigation: NativeStackNavigationProp<TicketsParameters>;
}

/** Invites a customer without a card to get one, or to see how far their application is. */
export const VexoSmartcardCTA = ({
  isAuthenticated = false,
  isPendingSmartcard = false,
  navigation,
}: VexoSmartcardCTAProps) => {
  const formatMessage = useFormatMessage();
  const { smartcardMoreInfoUrl } = Config;

  const proceed = () => {
    if (!isAuthenticated) {
      navigate(Routes.AUTH_NAVIGATION, { screen: Routes.REGISTER_STEP_1 });
    } else if (isPendingSmartcard) {
      navigate(Routes.MENU, { screen: MenuRoutes.REQUEST_NEW_VEXO_CARD });
    } else {
      navigation.navigate(Routes.GET_THE_VEXO);
    }
  };

  const button = isPendingSmartcard ? 'buttonPending' : 'button';
  return (
    <Block>
      <Row>
        <Text>{formatMessage('ticketsScreen.main.cta.text')}</Text>
        {!Config.isHVL && (
          <VexoSmartcardGateTap
            aria-hidden
            resizeMode="contain"
            style={{ width: 130, height: 110 }}
          />
        )}
      </Row>
      <PrimaryButton
        aria-label={formatMessage(`ticketsScreen.main.cta.sr.${button}`)}
        hitSlop={10}
        onPress={proceed}
      >
        {formatMessage(`ticketsScreen.main.cta.${button}`)}
      </PrimaryButton>
      <Link>
        <ActionModal
          accessibilityLabel={formatMessage('ticketsScreen.main.cta.sr.findOutMore')}
          accessibilityHintDestination={formatMessage('ticketsScreen.main.cta.sr.hintDestination')}
          accessibilityHintUrl={smartcardMoreInfoUrl}
          onAgree={() => openUrl(smartcardMoreInfoUrl)}
        >
          <LinkText>{formatMessage('ticketsScreen.main.cta.findOutMore')}</LinkText>
        </ActionModal>
      </Link>
    </Block>
  );
};

const Block = styled.View(({ theme }) => ({
  gap: theme.margins.md,
  padding: theme.paddings.md,
  borderRadius: theme.semantic.radius.l,
  // The texts' colour is made for one of these.
  backgroundColor: Config.isHVL
    ? theme.semantic.background.component
    : theme.semantic.background.brand,
}));

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.md,
}));

const ColouredText = styled(BaseText)(({ theme }) => ({
  color: theme.ticketsScreen.vexoSmartcardCTA.color,
  fontSize: theme.fontSizes.md,
}));

const Text = styled(ColouredText)({ flex: 1 });

const Link = styled.View({ alignSelf: 'center' });

const LinkText = styled(ColouredText)({ fontWeight: 600, textDecorationLine: 'underline' });

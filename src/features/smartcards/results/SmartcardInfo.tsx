/*
 * Draws a panel with the smartcard picture, a name and the card number, and a warning box below
 * them while the warningAtScanning flag is on. The number comes from the smartcard slice, but the
 * name comes from the session, so it is not read from the card. The style given by the parent
 * lands on the outermost view, which lets a screen replace the frame's look.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { SecondaryText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useSelector } from '@/store/hooks';
import { VexoSmartcard } from '@/theme/pictures/pictures';
import { styled } from '@/theme/styled';
import { getSmartcard } from '../smartcardSlice';
import { WarningBox } from '../WarningBox';

/** The card that was held to the phone last. */
export const SmartcardInfo = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const formatMessage = useFormatMessage();
  const { isrn } = useSelector(getSmartcard);
  const { firstNames, surname } = useSession();
  const { warningAtScanning } = useFeatureFlags();
  // One of the two names is enough; if both are missing or empty, a translated title stands in.
  const name =
    firstNames || surname
      ? `${firstNames ?? ''} ${surname ?? ''}`
      : formatMessage('ticketsScreen.smartcard.title.vexo');

  // An empty isrn gives null here, so that no bare string ends up directly inside a View.
  return (
    <Frame style={style}>
      <Row>
        <VexoSmartcard aria-hidden style={{ width: '25%', height: 50 }} resizeMode="contain" />
        <Texts>
          <Name accessible={false}>{name}</Name>
          {isrn ? (
            <SecondaryText
              aria-label={formatMessage('ticketsScreen.viewAndLoad.sr.isrn', { isrn })}
            >
              {isrn}
            </SecondaryText>
          ) : null}
        </Texts>
      </Row>
      {warningAtScanning && <WarningBox style={{ borderRadius: 0 }} />}
    </Frame>
  );
};

/**
 * Clipping matters for the warning box, whose square corners would otherwise stick out of the
 * rounded frame.
 */
const Frame = styled.View(({ theme }) => ({
  ...theme.shadow,
  overflow: 'hidden',
  borderRadius: theme.semantic.radius.l,
  backgroundColor: theme.semantic.background.component,
}));

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm2,
  padding: theme.paddings.md,
}));

const Texts = styled.View(({ theme }) => ({ flex: 1, gap: theme.margins.xxs2 }));

const Name = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 700,
}));

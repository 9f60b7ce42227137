import type { StyleProp, ViewStyle } from 'react-native';
import { ActionModal } from '@/components/modals/ActionModal';
import { BaseText } from '@/components/text/BaseText';
import { BodyText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openUrl } from '@/services/links';
import { parseAlertBody } from '@/services/push/alertDisplay';
import { getConfig } from '@/services/settings/settingsSlice';
import { useSelector } from '@/store/hooks';
import { Warning } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

/** Tells of technical issues with smartcards, in the back end's words. */
export const WarningBox = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const formatMessage = useFormatMessage();
  const { smartcard } = useSelector(getConfig);
  const { message, linkText, redirectUrl } = parseAlertBody(smartcard?.warningAtScanning ?? '');
  return (
    <Box style={style}>
      <Heading
        accessible
        role="group"
        aria-label={formatMessage('ticketsScreen.main.technicalIssues.sr')}
      >
        <Warning width={18} height={18} color={useTheme().semantic.icon.notice} />
        <Title>{formatMessage('ticketsScreen.main.technicalIssues')}</Title>
      </Heading>
      <ActionModal
        accessibilityLabel={`${message} ${linkText}`}
        accessibilityHintUrl={redirectUrl}
        onAgree={() => openUrl(redirectUrl)}
      >
        <BodyText>
          {message} <LinkText>{linkText}</LinkText>
        </BodyText>
      </ActionModal>
    </Box>
  );
};

const Box = styled.View(({ theme }) => ({
  gap: theme.margins.xs,
  padding: theme.paddings.md,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.banner.notice,
}));

const Heading = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs3,
}));

const Title = styled(BodyText)({ flex: 1, fontWeight: 700 });

const LinkText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.title,
  textDecorationLine: 'underline',
}));

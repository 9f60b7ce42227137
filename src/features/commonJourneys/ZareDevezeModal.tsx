import { type ReactNode, useState } from 'react';
import { Pressable } from 'react-native';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { ActionModal } from '@/components/modals/ActionModal';
import { ModalPage } from '@/components/modals/ModalPage';
import { BaseText } from '@/components/text/BaseText';
import { useConfig } from '@/config/Config';
import { TsaInfoKey } from '@/config/liveBoards';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openUrl } from '@/services/links';
import {
  TsaGreenDark,
  TsaGreenLight,
  TsaOrange,
  TsaRed,
  TsaYellow,
} from '@/theme/icons/seatAvailability';
import { styled } from '@/theme/styled';

/** From the emptiest train to the fullest. */
const levels = [
  [TsaInfoKey.GREEN_DARK, TsaGreenDark],
  [TsaInfoKey.GREEN_LIGHT, TsaGreenLight],
  [TsaInfoKey.YELLOW, TsaYellow],
  [TsaInfoKey.ORANGE, TsaOrange],
  [TsaInfoKey.RED, TsaRed],
] as const;

/** Explains how full trains usually are; `children` are what is pressed to open it. */
export const ZareDevezeModal = ({ children }: { children: ReactNode }) => {
  const formatMessage = useFormatMessage();
  const { zareDevezeUrl } = useConfig();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const title = formatMessage('zareDevezeModal.title');
  const moreInfo = formatMessage('zareDevezeModal.moreInfo.label');

  return (
    <>
      <Pressable role="link" aria-label={title} hitSlop={10} onPress={() => setIsOpen(true)}>
        {children}
      </Pressable>
      <ModalPage isVisible={isOpen} onClose={close} label={title}>
        <NavigationHeader
          title={title}
          goBackSRLabel={formatMessage('zareDevezeModal.back')}
          onGoBackPressed={close}
        />
        <Page>
          <Card>
            <Text>{formatMessage('zareDevezeModal.description')}</Text>
            {levels.map(([level, Icon]) => (
              <Level key={level}>
                <Icon width={30} height={30} />
                <LevelText>{formatMessage(`zareDeveze.${level}.label`)}</LevelText>
              </Level>
            ))}
            {zareDevezeUrl && (
              <ActionModal
                accessibilityLabel={moreInfo}
                accessibilityHintDestination={formatMessage(
                  'zareDevezeModal.title.sr.hintDestination',
                )}
                accessibilityHintUrl={zareDevezeUrl}
                onAgree={() => openUrl(zareDevezeUrl)}
              >
                <Link>{moreInfo}</Link>
              </ActionModal>
            )}
          </Card>
        </Page>
      </ModalPage>
    </>
  );
};

const Page = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { padding: theme.paddings.md },
}))({ flex: 1 });

const Card = styled.View(({ theme }) => ({
  gap: theme.margins.md,
  padding: theme.paddings.md,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
}));

const Level = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const LevelText = styled(Text)({ flex: 1 });

const Link = styled(Text)(({ theme }) => ({
  paddingVertical: theme.paddings.sm,
  color: theme.semantic.text.title,
  fontWeight: 700,
}));

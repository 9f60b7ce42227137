/*
 * Makes its children open a modal page that explains the step-free levels, with a link to more
 * information. One flag holds whether the page is visible; the press sets it, and both the
 * header's back button and the page's close request clear it. The levels are rendered from a fixed
 * list, and the link's address comes from the configuration.
 */
import { type PropsWithChildren, useState } from 'react';
import { Pressable } from 'react-native';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { ActionModal } from '@/components/modals/ActionModal';
import { ModalPage } from '@/components/modals/ModalPage';
import { BaseText } from '@/components/text/BaseText';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openUrl } from '@/services/links';
import { StepFreeGreen, StepFreeOrange, StepFreeRed } from '@/theme/icons/accessibility';
import { styled } from '@/theme/styled';

/**
 * The list sets the order on the page. Each key is also part of a message id: 'stepFreeGreen'
 * leads to 'stepFreeModal.stepFreeGreen.label', so renaming a key needs a matching message. `as
 * const` keeps the keys as literal types instead of plain strings.
 */
const levels = [
  { key: 'stepFreeGreen', Icon: StepFreeGreen },
  { key: 'stepFreeOrange', Icon: StepFreeOrange },
  { key: 'stepFreeRed', Icon: StepFreeRed },
] as const;

/** What the three levels mean, opened by pressing the `children`. */
export const StepFreeModal = ({ children }: PropsWithChildren) => {
  const formatMessage = useFormatMessage();
  const { stepFreeUrl } = useConfig();
  const [isVisible, setIsVisible] = useState(false);
  // One title serves as the label of the press area, the label of the page and the heading in its
  // header.
  const title = formatMessage('stepFreeModal.title');
  const close = () => setIsVisible(false);
  // `hitSlop` widens the press area by 10 on each side without changing the layout, which helps
  // when the children are small. The link asks through its own modal first, and the address opens
  // only on agreement.
  return (
    <>
      <Pressable role="link" aria-label={title} hitSlop={10} onPress={() => setIsVisible(true)}>
        {children}
      </Pressable>
      <ModalPage isVisible={isVisible} onClose={close} label={title}>
        <NavigationHeader
          title={title}
          goBackSRLabel={formatMessage('stepFreeModal.back')}
          onGoBackPressed={close}
        />
        <Content>
          <Card>
            <Text>{formatMessage('stepFreeModal.description')}</Text>
            {levels.map(({ key, Icon }) => (
              <Level key={key}>
                <Icon width={30} height={30} />
                <LevelText>{formatMessage(`stepFreeModal.${key}.label`)}</LevelText>
              </Level>
            ))}
            <ActionModal
              accessibilityHintUrl={stepFreeUrl}
              accessibilityHintDestination={formatMessage('stepFreeModal.title.sr.hintDestination')}
              onAgree={() => openUrl(stepFreeUrl)}
            >
              <Link>{formatMessage('stepFreeModal.moreInfo.label')}</Link>
            </ActionModal>
          </Card>
        </Content>
      </ModalPage>
    </>
  );
};

/**
 * `flex: 1` lets the scroll area fill the page below the header, so long texts can be scrolled.
 * The top padding is set to 0 after the general padding and replaces it on that side.
 */
const Content = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { padding: theme.paddings.md, paddingTop: 0 },
}))({ flex: 1 });

const Card = styled.View(({ theme }) => ({
  gap: theme.margins.md,
  padding: theme.paddings.md,
  borderWidth: 2,
  borderColor: theme.semantic.border.primary,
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

/**
 * Takes the width beside the icon, so a long explanation wraps within its own column.
 */
const LevelText = styled(Text)({ flex: 1 });

/**
 * Built on `Text`, so it keeps that size and changes only colour and weight.
 */
const Link = styled(Text)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontWeight: 700,
}));

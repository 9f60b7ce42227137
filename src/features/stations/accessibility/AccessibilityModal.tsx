import { type ReactNode, useState } from 'react';
import { type AccessibilityRole, Pressable } from 'react-native';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { ModalPage } from '@/components/modals/ModalPage';
import { BaseText } from '@/components/text/BaseText';
import { BodyText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { CompactCard } from '../CompactCard';

interface AccessibilityModalProps {
  /** Opens the page when pressed. */
  children: ReactNode;
  title: string;
  text?: string;
  /** Shown above the text. */
  content?: ReactNode;
  accessibilityRole?: AccessibilityRole;
  accessibilityLabel?: string;
}

/** A page that answers one question on a station's accessibility. */
export const AccessibilityModal = ({
  children,
  title,
  text,
  content,
  accessibilityRole = 'link',
  accessibilityLabel = title,
}: AccessibilityModalProps) => {
  const formatMessage = useFormatMessage();
  const [isVisible, setIsVisible] = useState(false);
  const close = () => setIsVisible(false);
  return (
    <>
      <Pressable
        accessibilityRole={accessibilityRole}
        accessibilityLabel={accessibilityLabel}
        onPress={() => setIsVisible(true)}
      >
        {children}
      </Pressable>
      <ModalPage isVisible={isVisible} onClose={close} label={title}>
        <NavigationHeader
          multiLine
          title={<PageTitle>{title}</PageTitle>}
          titleSRLabel={title}
          fontSize={17}
          goBackSRLabel={formatMessage('messagesScreen.bannerModal.sr.goBack')}
          onGoBackPressed={close}
        />
        <Page>
          <CompactCard>
            {content}
            {Boolean(text) && <BodyText selectable>{text}</BodyText>}
          </CompactCard>
        </Page>
      </ModalPage>
    </>
  );
};

const PageTitle = styled(BaseText)({ fontWeight: 600 });

const Page = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { padding: theme.paddings.md, paddingTop: 0 },
}))({ flex: 1 });

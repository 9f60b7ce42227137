import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useRef } from 'react';
import type { View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { BaseText } from '@/components/text/BaseText';
import { BasketButton } from '@/features/planner/BasketButton';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { VexoSmartcardPhone } from '@/theme/pictures/pictures';
import { styled } from '@/theme/styled';

interface Paragraph {
  readonly text: MessageId;
  readonly isEmphasised?: boolean;
}

interface DeliveryInformationProps {
  title: MessageId;
  paragraphs: readonly Paragraph[];
  children?: ReactNode;
}

const DeliveryInformation = ({ title, paragraphs, children }: DeliveryInformationProps) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation();
  const header = useRef<View>(null);
  useOnLoadFocus(header);
  return (
    <DefaultSafeAreaView>
      <NavigationHeader
        focusRef={header}
        title={formatMessage(title)}
        onGoBackPressed={navigation.goBack}
        rightSection={<BasketButton />}
      />
      <Page>
        {paragraphs.map(({ text, isEmphasised = false }) => (
          <Text key={text} $isEmphasised={isEmphasised}>
            {formatMessage(text)}
          </Text>
        ))}
        {children}
      </Page>
    </DefaultSafeAreaView>
  );
};

/** Explains how tickets get onto a smartcard. */
export const DeliveryVexo = () => (
  <DeliveryInformation
    title="delivery.aboutSmartcard.title"
    paragraphs={[
      { text: 'delivery.aboutSmartcard.1', isEmphasised: true },
      { text: 'delivery.aboutSmartcard.2', isEmphasised: true },
      { text: 'delivery.aboutSmartcard.3' },
    ]}
  >
    <VexoSmartcardPhone
      style={{ alignSelf: 'center', width: 250, height: 250 }}
      resizeMode="contain"
    />
  </DeliveryInformation>
);

export const DeliveryETicket = () => (
  <DeliveryInformation
    title="delivery.aboutETicket.title"
    paragraphs={[
      { text: 'delivery.aboutETicket.1', isEmphasised: true },
      { text: 'delivery.aboutETicket.2' },
      { text: 'delivery.aboutETicket.3' },
      { text: 'delivery.aboutETicket.4', isEmphasised: true },
    ]}
  />
);

/** Explains the photocard that season tickets need. */
export const DeliveryRailcard = () => (
  <DeliveryInformation
    title="delivery.aboutPhotocard.title"
    paragraphs={[
      { text: 'delivery.aboutPhotocard.1', isEmphasised: true },
      { text: 'delivery.aboutPhotocard.2' },
      { text: 'delivery.aboutPhotocard.3' },
      { text: 'delivery.aboutPhotocard.4' },
    ]}
  />
);

const Page = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { gap: theme.margins.md, padding: theme.paddings.md },
}))({ flex: 1 });

const Text = styled(BaseText)<{ $isEmphasised: boolean }>(({ theme, $isEmphasised }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  fontWeight: $isEmphasised ? 500 : 400,
}));

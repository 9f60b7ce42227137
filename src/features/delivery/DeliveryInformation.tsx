import type { ReactNode } from 'react';
import { Screen } from '@/components/layout/Screen';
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
  return (
    <Screen title={formatMessage(title)} rightSection={<BasketButton />} gap="md">
      {paragraphs.map(({ text, isEmphasised = false }) => (
        <Text key={text} $isEmphasised={isEmphasised}>
          {formatMessage(text)}
        </Text>
      ))}
      {children}
    </Screen>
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

const Text = styled(BaseText)<{ $isEmphasised: boolean }>(({ theme, $isEmphasised }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  fontWeight: $isEmphasised ? 500 : 400,
}));

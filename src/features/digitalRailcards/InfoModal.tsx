import { type ReactNode, useState } from 'react';
import { Pressable } from 'react-native';
import { InformationButton } from '@/components/buttons/InformationButton';
import { HTMLRenderer } from '@/components/layout/HTMLRenderer';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { CustomerDRC } from './railcardRecords';
import { parseRailcardInfo } from './railcardTexts';

const HIDE_DURATION = 50;

interface InfoModalProps {
  railcard: Partial<Pick<CustomerDRC, 'railcardCode' | 'railcardName' | 'info'>>;
  titleTestId?: string;
  /** The look of the button that opens it. */
  children: ReactNode;
}

/** The button for a railcard's conditions, with what it opens. */
export const InfoModal = ({
  railcard: { railcardCode = 'YNG', railcardName, info },
  titleTestId = 'DRC_INFO_MODAL_TITLE',
  children,
}: InfoModalProps) => {
  const formatMessage = useFormatMessage();
  const { fontSizes, semantic } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  return (
    <>
      <Pressable
        role="button"
        aria-label={formatMessage('drc.customersRailcard.infoModal.infoBtn.sr')}
        hitSlop={15}
        onPress={() => setIsOpen(true)}
        testID={`OPEN_DRC_INFO_BTN_${railcardCode}`}
      >
        {children}
      </Pressable>
      <BottomSheet
        isVisible={isOpen}
        onClose={close}
        position="top"
        hideDuration={HIDE_DURATION}
        label={railcardName}
        testID="InfoModal"
      >
        <Panel>
          <Title role="heading" testID={titleTestId}>
            {railcardName}
          </Title>
          <Text>
            <HTMLRenderer
              source={parseRailcardInfo(info).content.replaceAll('\n', '<br>')}
              baseFontStyle={{ fontSize: fontSizes.md, color: semantic.text.primary }}
            />
          </Text>
          <InformationButton
            title={formatMessage('drc.ordering.infoModal.close')}
            onPress={close}
            testId={`CLOSE_DRC_INFO_MODAL_BTN_${railcardCode}`}
          />
        </Panel>
      </BottomSheet>
    </>
  );
};

const Panel = styled.View(({ theme }) => ({
  flexShrink: 1,
  gap: theme.margins.md,
  padding: theme.paddings.md,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const Title = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 700,
}));

const Text = styled.ScrollView({ flexGrow: 0 });

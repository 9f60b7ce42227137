import { type ReactNode, useState } from 'react';
import { Pressable } from 'react-native';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { ModalPage } from '@/components/modals/ModalPage';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import type { LondonLine } from './requests';
import { getWorseStatus } from './severity';

/** Opens all that is known about a line when its row is pressed. */
export const TubeItemModal = ({ line, children }: { line: LondonLine; children: ReactNode }) => {
  const formatMessage = useFormatMessage();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const title = formatMessage('homeScreen.widgets.tube.lineModal.sr.title', {
    lineName: line.name,
  });
  return (
    <>
      <Pressable
        role="link"
        aria-label={formatMessage('homeScreen.widgets.tube.sr.lineDetails', {
          lineName: line.name,
          status: getWorseStatus(line)?.name ?? '',
        })}
        onPress={() => setIsOpen(true)}
      >
        {children}
      </Pressable>
      <ModalPage isVisible={isOpen} onClose={close} label={title}>
        <NavigationHeader
          title={formatMessage('homeScreen.widgets.tube.lineModal.title')}
          titleSRLabel={title}
          goBackSRLabel={formatMessage('homeScreen.widgets.tube.lineModal.goBack')}
          onGoBackPressed={close}
        />
        <Content>
          {line.statuses?.map(({ name, summary }, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two may read the same.
            <Card key={place}>
              <Name>{name}</Name>
              <Summary>{summary}</Summary>
            </Card>
          ))}
        </Content>
      </ModalPage>
    </>
  );
};

const Content = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { gap: theme.margins.md, padding: theme.paddings.md },
}))({ flex: 1 });

const Card = styled.View(({ theme }) => ({
  rowGap: theme.margins.xs,
  padding: theme.paddings.md,
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const Name = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: 17,
  fontWeight: 600,
}));

const Summary = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: 16,
  lineHeight: 22,
}));

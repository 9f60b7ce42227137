import { type ReactNode, useState } from 'react';
import { Pressable } from 'react-native';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { Card } from '@/components/layout/Card';
import { styled } from '@/theme/styled';
import { ModalPage } from './ModalPage';

interface InfoPageProps {
  /** Opens the page when pressed. */
  trigger: ReactNode;
  /** Shown above the content; screen readers use it for the trigger as well. */
  title?: string;
  /** What a screen reader calls a page without a title. */
  label?: string;
  goBackSRLabel: string;
  /** A function gets `close`, for links that lead to another screen of the app. */
  children: ReactNode | ((close: () => void) => ReactNode);
}

export const InfoPage = ({
  trigger,
  title,
  label = title,
  goBackSRLabel,
  children,
}: InfoPageProps) => {
  const [isVisible, setIsVisible] = useState(false);
  const close = () => setIsVisible(false);
  return (
    <>
      <Pressable role="link" aria-label={title} hitSlop={10} onPress={() => setIsVisible(true)}>
        {trigger}
      </Pressable>
      <ModalPage isVisible={isVisible} onClose={close} label={label}>
        <NavigationHeader
          title={title}
          titleSRLabel={label}
          goBackSRLabel={goBackSRLabel}
          onGoBackPressed={close}
        />
        <Content>
          <Card>{typeof children === 'function' ? children(close) : children}</Card>
        </Content>
      </ModalPage>
    </>
  );
};

const Content = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { padding: theme.paddings.md, paddingTop: 0 },
}))({ flex: 1 });

import type { PropsWithChildren, ReactNode, Ref } from 'react';
import { KeyboardAvoidingView, type ScrollView } from 'react-native';
import { isAndroid } from '@/platform/system';
import { styled } from '@/theme/styled';

type FormPageProps = PropsWithChildren<{
  ref?: Ref<ScrollView>;
  /** At the foot of the screen, or below the content if that is longer. */
  foot?: ReactNode;
}>;

/**
 * Scrolls a form: the focused field stays above the keyboard, and buttons react to the first press
 * even while the keyboard is open.
 */
export const FormPage = ({ ref, foot, children }: FormPageProps) => (
  // iOS moves the content by itself.
  <Place behavior="padding" enabled={isAndroid()}>
    <Content ref={ref} keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
      {children}
      {foot && <Foot>{foot}</Foot>}
    </Content>
  </Place>
);

const Place = styled(KeyboardAvoidingView)({ flex: 1 });

const Content = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: {
    flexGrow: 1,
    gap: theme.margins.lg,
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    padding: theme.paddings.md,
  },
}))({ flex: 1 });

const Foot = styled.View(({ theme }) => ({ gap: theme.margins.md, marginTop: 'auto' }));

import type { PropsWithChildren, Ref } from 'react';
import { KeyboardAvoidingView, type ScrollView } from 'react-native';
import { isAndroid } from '@/platform/system';
import { styled } from '@/theme/styled';

/**
 * Scrolls a form: the focused field stays above the keyboard, and buttons react to the first press
 * even while the keyboard is open.
 */
export const FormPage = ({ ref, children }: PropsWithChildren<{ ref?: Ref<ScrollView> }>) => (
  // iOS moves the content by itself.
  <Place behavior="padding" enabled={isAndroid()}>
    <Content ref={ref} keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
      {children}
    </Content>
  </Place>
);

const Place = styled(KeyboardAvoidingView)({ flex: 1 });

const Content = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: {
    gap: theme.margins.lg,
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    padding: theme.paddings.md,
  },
}))({ flex: 1 });

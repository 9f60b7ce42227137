import type { PropsWithChildren } from 'react';
import { FormPage } from '@/components/forms/FormPage';
import { styled } from '@/theme/styled';

/** Scrolls a whole screen, and keeps the focused field above the keyboard. */
export const Container = ({ children }: PropsWithChildren) => (
  <Background>
    <FormPage>{children}</FormPage>
  </Background>
);

const Background = styled.View(({ theme }) => ({
  flex: 1,
  backgroundColor: theme.semantic.background.app,
}));

import type { ReactNode } from 'react';
import { BaseText } from '@/components/text/BaseText';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { BottomSheet } from './BottomSheet';
import type { ModalLayerProps } from './ModalLayer';

type DialogProps = Omit<ModalLayerProps, 'onClose'> & { children: ReactNode };

/** A modal that closes only by its own buttons or its parent. */
export const Dialog = (props: DialogProps) => (
  <BottomSheet
    {...props}
    position="center"
    backdropColor={useTheme().planScreen.results.modalOverlay}
  />
);

export const DialogCard = styled.View(({ theme }) => ({
  gap: theme.margins.md,
  padding: theme.paddings.lg,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

export const DialogHeading = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 700,
  textAlign: 'center',
}));

export const DialogText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
  textAlign: 'center',
}));

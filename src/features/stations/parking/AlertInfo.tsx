/*
 * Lays out a notice as an info icon beside its children on the background of an info banner; the
 * props of a `View` go to the outer row.
 */
import type { ComponentPropsWithRef } from 'react';
import type { View } from 'react-native';
import { InfoCircle } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

export const AlertInfo = ({ children, ...view }: ComponentPropsWithRef<typeof View>) => (
  <Row {...view}>
    <InfoCircle width={24} height={24} color={useTheme().semantic.icon.primary} />
    <Content>{children}</Content>
  </Row>
);

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  gap: theme.margins.sm,
  padding: theme.paddings.sm,
  borderRadius: theme.semantic.radius.xs,
  backgroundColor: theme.semantic.background.banner.info,
}));

/**
 * Taking the rest of the row makes long text wrap beside the icon.
 */
const Content = styled.View({ flex: 1, justifyContent: 'center' });

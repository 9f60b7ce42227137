/*
 * Draws an info icon beside the children it is given, in a dark rounded row. View props from the
 * caller reach the outer frame, not the content.
 */
import type { PropsWithChildren } from 'react';
import { View, type ViewProps } from 'react-native';
import { InfoCircle } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

/** Frames a line of information. */
export const AlertInfo = ({ children, ...frame }: PropsWithChildren<ViewProps>) => (
  <Frame {...frame}>
    <InfoCircle width={24} height={24} color={useTheme().colors.link} />
    <Content>{children}</Content>
  </Frame>
);

const Frame = styled(View)(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  padding: theme.paddings.sm,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.background.dark,
}));

/**
 * Takes the width left over by the icon, so long text wraps inside the row.
 */
const Content = styled(View)({ flex: 1 });

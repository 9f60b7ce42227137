import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

type GradientCardWrapperProps = PropsWithChildren<{ height?: number; isError?: boolean }>;

/** A frame in the shape of a payment card. Large text makes it higher. */
export const GradientCardWrapper = ({
  height = 170,
  isError = false,
  children,
}: GradientCardWrapperProps) => {
  const { background } = useTheme().semantic;
  return (
    <Frame $height={height} $isError={isError}>
      <Svg style={StyleSheet.absoluteFill} width="100%" height="100%" aria-hidden>
        <Defs>
          <LinearGradient id="card" x1="0" y1="0" x2="1" y2="0">
            <Stop offset="0" stopColor={background.picker.primary} />
            <Stop offset="1" stopColor={background.secondary} stopOpacity={0.6} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill="url(#card)" />
      </Svg>
      {children}
    </Frame>
  );
};

const Frame = styled.View<{ $height: number; $isError: boolean }>(
  ({ theme, $height, $isError }) => ({
    justifyContent: 'space-between',
    minHeight: $height,
    padding: theme.paddings.md,
    overflow: 'hidden',
    borderWidth: $isError ? 1 : 0,
    borderColor: theme.semantic.text.negative,
    borderRadius: theme.semantic.radius.l,
  }),
);

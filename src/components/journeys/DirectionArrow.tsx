import { styled } from '@/theme/styled';

export const DirectionArrow = ({ length }: { length: number }) => (
  <Arrow $length={length}>
    <Shaft />
    <Tip />
  </Arrow>
);

const Arrow = styled.View<{ $length: number }>(({ $length }) => ({
  flexShrink: 1,
  flexDirection: 'row',
  alignItems: 'center',
  width: $length,
}));

const Shaft = styled.View(({ theme }) => ({
  flex: 1,
  height: 2,
  marginRight: -8,
  backgroundColor: theme.semantic.icon.secondary,
}));

const Tip = styled.View(({ theme }) => ({
  width: 9,
  height: 9,
  borderTopWidth: 2,
  borderRightWidth: 2,
  borderColor: theme.semantic.icon.secondary,
  transform: [{ rotate: '45deg' }],
}));

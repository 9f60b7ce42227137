import { TubeColors } from '@/config/tube';
import { Tube } from '@/theme/icons/networks';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

export const RouteStripe = styled.View<{ $color: string }>(({ $color }) => ({
  alignSelf: 'stretch',
  width: 8,
  borderRadius: 3,
  backgroundColor: $color,
}));

export const LineBlock = ({ id }: { id: string }) => {
  const { background, icon } = useTheme().semantic;
  return (
    <Block style={{ backgroundColor: TubeColors[id] ?? background.secondary }}>
      <Tube width={30} height={30} color={icon.white} />
    </Block>
  );
};

const Block = styled.View(({ theme }) => ({
  alignSelf: 'stretch',
  alignItems: 'center',
  justifyContent: 'center',
  width: 40,
  borderRadius: theme.semantic.radius.xs,
}));

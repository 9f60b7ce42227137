import { useWindowDimensions } from 'react-native';
import { DRC_COLORS } from '@/config/digitalRailcards';
import { RailcardCircle } from '@/theme/icons/tickets';
import { styled } from '@/theme/styled';

/** A tile in the colour of each railcard, side by side over the whole width. */
export const RailcardBand = () => {
  const { width } = useWindowDimensions();
  const size = width / 16;
  return (
    <Row aria-hidden>
      {DRC_COLORS.map(({ icon, background }) => (
        <Tile key={background} style={{ backgroundColor: background }}>
          <RailcardCircle width={size} height={size} color={icon} />
        </Tile>
      ))}
    </Row>
  );
};

const Row = styled.View({ flexDirection: 'row' });

const Tile = styled.View({
  flex: 1,
  aspectRatio: 1,
  alignItems: 'center',
  justifyContent: 'center',
});

import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { DashedLine } from './DashedLine';

/** Parts a card, whose border is 2 points wide, from its stub. `background` is what lies behind it. */
export const TicketTear = ({ background }: { background?: string }) => (
  <Tear>
    <Notch>
      <Hole style={{ right: 0 }} $background={background} />
    </Notch>
    <Dashes
      dashLength={10}
      dashThickness={2}
      dashGap={4}
      dashColor={useTheme().semantic.border.primary}
      dashStyle={{ borderRadius: 1 }}
    />
    <Notch>
      <Hole style={{ left: 0 }} $background={background} />
    </Notch>
  </Tear>
);

const BORDER = 2;
const HOLE = 18;
/** How far a notch reaches into the card. */
const DEPTH = 10;

const Tear = styled.View({
  flexDirection: 'row',
  alignItems: 'center',
  marginHorizontal: -BORDER,
});

/** Clips the hole to the half that lies on the card. */
const Notch = styled.View({ width: DEPTH, height: HOLE, overflow: 'hidden' });

const Hole = styled.View<{ $background?: string }>(({ theme: { semantic }, $background }) => ({
  position: 'absolute',
  width: HOLE,
  height: HOLE,
  borderWidth: BORDER,
  borderColor: semantic.border.primary,
  borderRadius: HOLE / 2,
  backgroundColor: $background ?? semantic.background.app,
}));

const Dashes = styled(DashedLine)(({ theme }) => ({ flex: 1, marginHorizontal: theme.margins.xs }));

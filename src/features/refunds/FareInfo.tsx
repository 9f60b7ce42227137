import { BaseText } from '@/components/text/BaseText';
import { useIsCramped } from '@/components/text/useIsCramped';
import { VariantText } from '@/components/text/VariantText';
import type { FareOrder } from '@/model/order/FareOrder';
import type { ServiceTime } from '@/model/ServiceTime';
import { styled } from '@/theme/styled';
import { FareIcon } from './FareIcon';

interface FareInfoProps {
  fare: FareOrder;
  noCardView?: boolean;
  hideTime?: boolean;
}

/** The ends may stand in a card on a sheet. */
const ENDS_WIDTH = 340;

/** Where a fare leads from and to, and when. */
export const FareInfo = ({ fare, noCardView = false, hideTime = false }: FareInfoProps) => {
  const isCramped = useIsCramped(ENDS_WIDTH);
  return (
    <Row $isCard={!noCardView} $isStacked={isCramped}>
      <Place
        name={fare.origin?.name}
        time={hideTime ? undefined : fare.getDepartureTime()}
        align="left"
        isStacked={isCramped}
      />
      <FareIcon fare={fare} />
      <Place
        name={fare.destination?.name}
        time={hideTime ? undefined : fare.getArrivalTime()}
        align={isCramped ? 'left' : 'right'}
        isStacked={isCramped}
      />
    </Row>
  );
};

interface PlaceProps {
  name?: string;
  time?: ServiceTime;
  align: 'left' | 'right';
  isStacked: boolean;
}

const Place = ({ name, time, align, isStacked }: PlaceProps) => (
  <Column $isStacked={isStacked}>
    {time && (
      <VariantText variant="titleMedium" style={{ textAlign: align }}>
        {time.formatTime()}
      </VariantText>
    )}
    <Name style={{ textAlign: align }}>{name}</Name>
  </Column>
);

const Row = styled.View<{ $isCard: boolean; $isStacked: boolean }>(
  ({ theme: { semantic, paddings }, $isCard, $isStacked }) => ({
    flexDirection: $isStacked ? 'column' : 'row',
    alignItems: $isStacked ? 'flex-start' : 'center',
    justifyContent: 'space-between',
    ...($isCard && {
      padding: paddings.sm,
      borderRadius: semantic.radius.m,
      backgroundColor: semantic.background.app,
    }),
  }),
);

const Column = styled.View<{ $isStacked: boolean }>(({ $isStacked }) => ({
  maxWidth: $isStacked ? '100%' : '40%',
}));

const Name = styled(BaseText)(({ theme }) => ({
  color: theme.refunds.infoFontColor,
  fontSize: theme.fontSizes.md,
}));

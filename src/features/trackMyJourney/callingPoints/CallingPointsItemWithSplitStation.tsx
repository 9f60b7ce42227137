import { memo } from 'react';
import { CaretButton } from '@/components/buttons/CaretButton';
import { SPLIT_TYPE } from '@/config/liveBoards';
import {
  CallingPointsItem,
  type CallingPointsItemProps,
} from '@/features/commonJourneys/callingPoints/CallingPointsItem';
import { useDeparturesService } from '@/features/commonJourneys/useDeparturesService';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Split } from '@/theme/icons/travel';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { getSplitStation, type NamedHalf } from './trainHalves';

interface SplitProps {
  /** The train that leaves or joins at this stop. */
  association?: NamedHalf;
  onSplitPress: (serviceId: string) => void;
}

export const CallingPointsItemWithSplitStation = memo(
  ({ association, onSplitPress, ...item }: CallingPointsItemProps & SplitProps) => {
    const isJoin = association?.category === SPLIT_TYPE.JOIN;
    const isAlighting = item.callingPoint.crs === item.destinationCrs;
    const banner = association && (
      <SplitBanner
        association={association}
        onSplitPress={onSplitPress}
        isInRide={item.isLegSegment || (isJoin && isAlighting)}
        isAtEnd={isJoin ? item.isFirstOfLine : item.isEndOfLine}
      />
    );
    return (
      <>
        {isJoin && banner}
        <CallingPointsItem {...item} isLineFirst />
        {!isJoin && banner}
      </>
    );
  },
);

/** Leads to another half. Until its name is known there is no banner. */
const SplitBanner = ({
  association: { category, serviceId, station: known },
  onSplitPress,
  isInRide,
  isAtEnd,
}: Required<SplitProps> & { isInRide: boolean; isAtEnd: boolean }) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const { departureService } = useDeparturesService(serviceId, '', !known, false);
  const station = known ?? getSplitStation(category, departureService?.locations);
  if (!station) {
    return null;
  }
  const label = formatMessage(`liveTab.callingPoints.splitTitle.${category}`, { station });
  return (
    <Row role="listitem">
      <Line>
        {!isAtEnd && <Track $isInRide={isInRide} />}
        <Sign>
          <Split width={18} height={18} color={icon.white} />
        </Sign>
      </Line>
      <Button>
        <CaretButton label={label} aria-label={label} onPress={() => onSplitPress(serviceId)} />
      </Button>
    </Row>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  columnGap: theme.margins.sm,
}));

const Line = styled.View({ width: 25, alignItems: 'center', justifyContent: 'center' });

const Track = styled.View<{ $isInRide: boolean }>(({ theme, $isInRide }) => ({
  position: 'absolute',
  top: 0,
  bottom: 0,
  width: $isInRide ? 2 : 3,
  backgroundColor: $isInRide ? theme.semantic.icon.primary : theme.semantic.icon.disabled,
}));

const Sign = styled.View(({ theme }) => ({
  width: 25,
  height: 25,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 13,
  backgroundColor: theme.semantic.icon.primary,
}));

const Button = styled.View(({ theme }) => ({ flex: 1, paddingVertical: theme.paddings.sm }));

import { BaseText } from '@/components/text/BaseText';
import { toggleStation } from '@/features/home/stationsWidgetSlice';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { StationRecord } from '@/model/Station';
import { useDispatch } from '@/store/hooks';
import { Pin, PinFilled } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

interface PinStationItemProps {
  station: StationRecord;
  pinned: boolean;
  /** Whether the stations widget is full. */
  maxPinned: boolean;
  onInteraction: () => void;
}

export const PinStationItem = ({
  station,
  pinned,
  maxPinned,
  onInteraction,
}: PinStationItemProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { icon } = useTheme().semantic;
  const toggle = () => {
    if (pinned || !maxPinned) {
      dispatch(toggleStation(station));
    }
    onInteraction();
  };
  return (
    <Row
      role="button"
      aria-label={formatMessage('pinStationModal.sr.pinStationHint', {
        station: station.name,
        pinned,
      })}
      hitSlop={15}
      onPress={toggle}
    >
      <Name $isPinned={pinned}>{station.name}</Name>
      {pinned ? (
        <PinFilled width={24} height={24} color={icon.primary} />
      ) : (
        <Pin width={24} height={24} color={icon.secondary} />
      )}
    </Row>
  );
};

const Row = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  alignSelf: 'stretch',
  justifyContent: 'space-between',
  columnGap: theme.margins.sm,
}));

const Name = styled(BaseText)<{ $isPinned: boolean }>(({ theme, $isPinned }) => ({
  flex: 1,
  color: $isPinned ? theme.semantic.text.primary : theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 700,
}));

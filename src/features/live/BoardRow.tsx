/*
 * Draws one train as a single pressable row: times and platform on top, then the station, then the
 * status line. The caller hands over the raw service together with a `RowView` already worked out
 * from it, so this code picks colours and texts but does not interpret the service itself.
 * Pressing the row opens the calling points with the data of that same train. `ListItemProps` and
 * `isSameRow` are exported for the list items that wrap the row in `memo`.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { BaseText } from '@/components/text/BaseText';
import { JourneyLiveStatus, LiveTabs } from '@/config/liveBoards';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Chevron } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { BoardTimes } from './BoardTimes';
import type { RowView } from './describeRow';
import type { LiveBoardService } from './liveBoard';
import type { LiveParameters } from './liveParameters';
import { StatusLine } from './StatusLine';
import { getSpokenRow } from './spokenRow';

/**
 * `isSameRow` compares these as JSON text, so they should be plain data. A function would be left
 * out of the text, and a change in it would not redraw the row. A change of `minutesToGo` from 5
 * to 4 makes the texts differ, and so does a new `listPosition`.
 */
export interface ListItemProps {
  departure: LiveBoardService;
  stationFromCRS?: string;
  stationToCRS?: string;
  /** From 0. */
  listPosition: number;
  /** Changes while the train stays as it is. */
  minutesToGo?: number;
}

/** For `memo`: every answer brings new records, though most trains run as before. */
export const isSameRow = (before: ListItemProps, after: ListItemProps) =>
  JSON.stringify(before) === JSON.stringify(after);

/**
 * What a list item adds after the comparison: neither is among the props that `isSameRow` is typed
 * for.
 */
interface BoardRowProps extends ListItemProps {
  row: RowView;
  tab: LiveTabs;
}

/** A train on a board of departures or arrivals. */
export const BoardRow = ({ row, tab, minutesToGo, ...train }: BoardRowProps) => {
  const formatMessage = useFormatMessage();
  const { navigate } = useNavigation<NavigationProp<LiveParameters>>();
  const { icon } = useTheme().semantic;
  // `minutesToGo` was taken out of the props above, so `train` holds the service, the two station
  // codes and the position.
  const { status, platform, times, station, additionalStation } = row;
  // The space after the first name is added just when a second one follows, and the flag tells the
  // message which form to use.
  const stationNames = formatMessage('liveTab.results.groupedStationName', {
    stationName1: additionalStation ? `${station} ` : station,
    hasGroupedStation: Boolean(additionalStation),
    stationName2: additionalStation,
  });
  // `train` goes along as it is, without the minutes, which would be out of date soon after the
  // other screen opens.
  const onCallingPointsPress = () =>
    navigate(Routes.LIVE_CALLING_POINTS, {
      ...train,
      activeTab: tab,
      isSharing: true,
      isTracking: true,
    });
  // A cancelled train is past but not departed: its station turns grey while its platform keeps
  // the normal colour. A departed one has both in grey.
  const isDeparted = status === JourneyLiveStatus.DEPARTED;
  const isPast = isDeparted || status === JourneyLiveStatus.CANCELLED;
  // The label on the button speaks for the whole row, so anything new that is shown inside has to
  // be added to `getSpokenRow` too.
  return (
    <Pressable
      role="button"
      aria-label={getSpokenRow(train, row, stationNames, tab, formatMessage)}
      onPress={onCallingPointsPress}
    >
      <Content>
        <Top>
          <BoardTimes times={times} />
          {platform && (
            <Badge>
              <BadgeText $isPast={isDeparted}>
                {formatMessage('liveTab.results.platform', { platform })}
              </BadgeText>
            </Badge>
          )}
        </Top>
        <Station numberOfLines={2} $isPast={isPast}>
          {formatMessage('liveTab.results.station.fromToPrefix', {
            isDestination: tab === LiveTabs.DEPARTURES,
          })}
          <Name>{stationNames}</Name>
        </Station>
        <StatusLine row={row} minutesToGo={minutesToGo} />
      </Content>
      <Chevron width={24} height={24} color={icon.secondary} />
    </Pressable>
  );
};

const Pressable = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs,
  paddingVertical: theme.paddings.sm2,
  paddingLeft: theme.paddings.md,
  paddingRight: theme.paddings.sm,
  borderBottomWidth: 1,
  borderBottomColor: theme.semantic.line.primary,
}));

/**
 * Takes the width that is left, which keeps the chevron at the end of the row.
 */
const Content = styled.View(({ theme }) => ({ flex: 1, rowGap: theme.margins.xxs }));

const Top = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'flex-start',
  justifyContent: 'space-between',
  columnGap: theme.margins.sm,
}));

const Badge = styled.View(({ theme }) => ({
  paddingVertical: theme.paddings.xxs,
  paddingHorizontal: theme.paddings.xs1,
  borderRadius: theme.semantic.radius.xs,
  backgroundColor: theme.semantic.background.picker.primary,
}));

const BadgeText = styled(BaseText)<{ $isPast: boolean }>(({ theme, $isPast }) => ({
  color: $isPast ? theme.semantic.text.disabled : theme.semantic.text.primary,
  fontSize: theme.fontSizes.sm4,
  fontWeight: 700,
}));

const Station = styled(BaseText)<{ $isPast: boolean }>(({ theme, $isPast }) => ({
  color: $isPast ? theme.semantic.text.disabled : theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
}));

const Name = styled(BaseText)({ fontWeight: 700 });

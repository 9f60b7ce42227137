/*
 * Puts the search on top of the board that answers it. `useLiveSearch` owns the state: the tab
 * switch and the station boxes send partial changes to `change`, and the result comes back both as
 * `search`, for the controls, and as `travel`, for the list. The tab decides which list is
 * mounted.
 */
import { useRef } from 'react';
import type { View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { SafeAreaViewComponent } from '@/components/layout/SafeAreaViewComponent';
import { useStatusBarDynamicStyle } from '@/components/layout/useStatusBarStyle';
import { BarStyles } from '@/config/appearance';
import { LiveTabs } from '@/config/liveBoards';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { ArrivalsList } from './ArrivalsList';
import { DeparturesList } from './DeparturesList';
import { LiveStations } from './LiveStations';
import { LiveTabSwitch } from './LiveTabSwitch';
import { type LiveScreenProps, useLiveSearch } from './useLiveSearch';

/** Departures and arrivals of a station, as they are now. */
export const Live = (screen: LiveScreenProps) => {
  const formatMessage = useFormatMessage();
  const { background, text } = useTheme().semantic;
  const header = useRef<View>(null);
  useOnLoadFocus(header);
  useStatusBarDynamicStyle(BarStyles.LIGHT, background.brand);
  // `search` has the stations by box, `travel` by direction. Whatever else the hook returns ends
  // up in `presses` and is passed on to the list, so a new member there becomes a prop of the list
  // unless it is named here.
  const { search, travel, isSameStation, isStationMissing, change, ...presses } =
    useLiveSearch(screen);
  // Two different components, so a change of tab unmounts one list and mounts the other, and state
  // such as the refresh stamp starts again.
  const List = search.tab === LiveTabs.DEPARTURES ? DeparturesList : ArrivalsList;
  return (
    <Frame edges={['top']}>
      <NavigationHeader
        focusRef={header}
        title={formatMessage('liveScreen.title')}
        titleSRLabel={formatMessage('liveScreen.sr.title')}
        titleCustomColor={text.white}
        hideBackButton
      />
      <Search>
        <LiveTabSwitch tab={search.tab} onChange={(tab) => change({ tab })} />
        <LiveStations
          search={search}
          isSameStation={isSameStation}
          isStationMissing={isStationMissing}
          onChange={change}
        />
      </Search>
      <List stationFrom={travel.origin} stationTo={travel.destination} {...presses} />
    </Frame>
  );
};

const Frame = styled(SafeAreaViewComponent)(({ theme }) => ({
  flex: 1,
  backgroundColor: theme.semantic.background.brand,
}));

const Search = styled.View(({ theme }) => ({
  gap: theme.margins.sm2,
  paddingHorizontal: theme.paddings.md,
  paddingBottom: theme.paddings.md,
}));

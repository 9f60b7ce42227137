import { useNavigation } from '@react-navigation/native';
import { WidgetCard } from '@/components/layout/WidgetCard';
import { SelectStationModal } from '@/components/stations/SelectStationModal';
import { BaseText } from '@/components/text/BaseText';
import { useConfig } from '@/config/Config';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { StationRecord } from '@/model/Station';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useSelector } from '@/store/hooks';
import { Caret } from '@/theme/icons/controls';
import { Plan } from '@/theme/icons/tabs';
import { styled } from '@/theme/styled';
import { getDashboard } from '../dashboardSlice';
import type { HomeNavigationProp } from '../homeParameters';
import { getStationWidgetPinnedStations } from '../stationsWidgetSlice';
import { useStationsWidgetInitialPinDefaultPinnedStations } from './useStationsWidgetInitialPinDefaultPinnedStations';

/** Opens a station's page, and records with `event` on which way. */
const useOpenStation = (event: string) => {
  const navigation = useNavigation<HomeNavigationProp>();
  const { mixpanelTrackEvent } = useMixpanel();
  return ({ crs, name }: StationRecord) => {
    if (crs) {
      mixpanelTrackEvent(event, { station: name });
      navigation.navigate(Routes.HOME_STATION_DETAILS, { stationCRS: crs });
    }
  };
};

/** The customer's stations, and a search for any other. */
export const StationsWidget = () => {
  useStationsWidgetInitialPinDefaultPinnedStations();
  const formatMessage = useFormatMessage();
  const { maxWidgetStations } = useConfig();
  const { enableMyStationsWidgetEdit } = useFeatureFlags();
  const { showStationsWidget } = useSelector(getDashboard);
  const stations = useSelector(getStationWidgetPinnedStations);
  const openStation = useOpenStation(MIXPANEL_PROPERTY.MY_STATIONS_SEARCH);
  if (!showStationsWidget) {
    return null;
  }
  return (
    <WidgetCard
      title={formatMessage('homeScreen.widgets.stations.title')}
      srTitle={formatMessage('homeScreen.widgets.stations.sr.title')}
      isDivided={stations.length > 0}
    >
      {stations.slice(0, maxWidgetStations).map((station) => (
        <StationItem key={station.crs ?? station.name} station={station} />
      ))}
      {enableMyStationsWidgetEdit && (
        <SelectStationModal excludeGroupStations onSelectStation={openStation}>
          <SearchBox>
            <Plan width={24} height={24} />
            <SearchText>{formatMessage('homeScreen.widgets.stations.searchButton')}</SearchText>
          </SearchBox>
        </SelectStationModal>
      )}
    </WidgetCard>
  );
};

const StationItem = ({ station }: { station: StationRecord }) => {
  const formatMessage = useFormatMessage();
  const openStation = useOpenStation(MIXPANEL_PROPERTY.SAVED_MY_STATIONS_VIEWED);
  return (
    <Row
      role="link"
      aria-label={formatMessage('homeScreen.widgets.stations.sr.station', {
        stationName: station.name,
      })}
      onPress={() => openStation(station)}
    >
      <Name>{station.name}</Name>
      <Caret width={15} height={15} />
    </Row>
  );
};

const Row = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: theme.margins.sm,
  minHeight: 44,
}));

const Name = styled(BaseText)(({ theme }) => ({
  flex: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
}));

const SearchBox = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: theme.margins.sm,
  padding: theme.paddings.sm,
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.s,
  backgroundColor: theme.semantic.background.textField.primary,
}));

const SearchText = styled(BaseText)(({ theme }) => ({
  flexShrink: 1,
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
}));

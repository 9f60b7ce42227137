import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Screen } from '@/components/layout/Screen';
import { LiveDataAge } from '@/components/status/LiveDataAge';
import { ScreenError } from '@/components/status/ScreenError';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { Tab } from '@/components/tabs/Tab';
import { Tabs } from '@/components/tabs/Tabs';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import type { Routes } from '@/config/routes';
import type { HomeParameters } from '@/features/home/homeParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { AccessibilityFilled } from '@/theme/icons/accessibility';
import { General, Parking } from '@/theme/icons/places';
import { StandardToilets } from '@/theme/icons/toilets';
import { AccessibilityTab } from './accessibility/AccessibilityTab';
import { FacilitiesTab } from './FacilitiesTab';
import { GeneralTab } from './GeneralTab';
import { useStationInformation } from './information/useStationInformation';
import { PinControl, PinHint } from './PinControl';
import { PlanSection } from './PlanSection';
import { ParkingTab } from './parking/ParkingTab';

type StationDetailsProps = NativeStackScreenProps<
  HomeParameters,
  typeof Routes.HOME_STATION_DETAILS
>;

/** What a traveller may ask about a station, and journeys from and to it. */
export const StationDetails = ({ route }: StationDetailsProps) => {
  const formatMessage = useFormatMessage();
  const { mixpanelTrackEvent } = useMixpanel();
  const { enableStationCarParkingDetails } = useFeatureFlags();
  const { data, loading } = useStationInformation(route.params.stationCRS);
  const { station, readAt } = data;

  if (!station) {
    return loading ? <ScreenLoading /> : <ScreenError />;
  }
  const recordTab = (_index: number, label: string) =>
    mixpanelTrackEvent(`${label}-${MIXPANEL_PROPERTY.MY_STATIONS_TAB_SELECTED}`, {
      tab_selected: label,
    });
  return (
    <Screen
      title={station.name}
      titleSRLabel={formatMessage('stationDetailsScreen.sr.screenTitle', {
        stationName: station.name,
      })}
      rightSection={<PinControl station={station} />}
      gap="md"
    >
      <PinHint station={station} />
      <LiveDataAge readAt={readAt} />
      <PlanSection station={station} />
      <Tabs onTabPressCallback={recordTab}>
        <Tab label={formatMessage('stationDetailsScreen.tabLabel.general')} icon={General}>
          <GeneralTab station={station} />
        </Tab>
        <Tab
          label={formatMessage('stationDetailsScreen.tabLabel.facilities')}
          icon={StandardToilets}
        >
          <FacilitiesTab facilities={station.facilities} />
        </Tab>
        <Tab
          label={formatMessage('stationDetailsScreen.tabLabel.accessibility')}
          icon={AccessibilityFilled}
        >
          <AccessibilityTab accessibility={station.accessibility} />
        </Tab>
        {enableStationCarParkingDetails && (
          <Tab
            label={formatMessage('stationDetailsScreen.tabLabel.parking')}
            icon={Parking}
            testID="STATION_DETAILS_TAB_PARKING"
          >
            <ParkingTab carParks={station.carParks} stationName={station.name} />
          </Tab>
        )}
      </Tabs>
    </Screen>
  );
};

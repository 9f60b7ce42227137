import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef } from 'react';
import type { View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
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
import { styled } from '@/theme/styled';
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
export const StationDetails = ({ navigation, route }: StationDetailsProps) => {
  const formatMessage = useFormatMessage();
  const { mixpanelTrackEvent } = useMixpanel();
  const { enableStationCarParkingDetails } = useFeatureFlags();
  const { data, loading } = useStationInformation(route.params.stationCRS);
  const { station, readAt } = data;
  const header = useRef<View>(null);
  useOnLoadFocus(header);

  if (!station) {
    return loading ? <ScreenLoading /> : <ScreenError />;
  }
  const recordTab = (_index: number, label: string) =>
    mixpanelTrackEvent(`${label}-${MIXPANEL_PROPERTY.MY_STATIONS_TAB_SELECTED}`, {
      tab_selected: label,
    });
  return (
    <DefaultSafeAreaView edges={['top']}>
      <NavigationHeader
        focusRef={header}
        title={station.name}
        titleSRLabel={formatMessage('stationDetailsScreen.sr.screenTitle', {
          stationName: station.name,
        })}
        onGoBackPressed={navigation.goBack}
        rightSection={<PinControl station={station} />}
      />
      <Page>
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
      </Page>
    </DefaultSafeAreaView>
  );
};

const Page = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: {
    gap: theme.margins.md,
    padding: theme.paddings.md,
    paddingTop: 0,
    paddingBottom: theme.paddings.xxl,
  },
}))({ flex: 1 });

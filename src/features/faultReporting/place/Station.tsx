import { StationSelector } from '@/components/stations/StationSelector';
import type { ListedStation } from '@/components/stations/stationRequests';
import { TOC } from '@/config/operators';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { FaultFormScreen } from '../FaultFormScreen';
import type { FaultStepProps } from '../reportFaultParameters';
import { useFaultStep } from '../useFaultStep';

/** They are on the way of the brands' trains, but others look after them. */
const OTHER_OPERATOR_STATIONS: readonly (string | undefined)[] = [
  'BFR',
  'LBG',
  'CST',
  'CHX',
  'STP',
  'VIC',
  'NHD',
  'PMR',
  'DMK',
  'EPH',
  'SFA',
  'CFT',
  'BGM',
  'ORE',
  'ABW',
];

export const Station = (props: FaultStepProps) => {
  const formatMessage = useFormatMessage();
  const { frame, backToReview, goToFollowUp } = useFaultStep(props);

  const handleStationSelected = ({ name = '', crs = '', operator = '' }: ListedStation) => {
    if (OTHER_OPERATOR_STATIONS.includes(crs)) {
      showSystemAlert(
        name,
        formatMessage('faultStationScreen.differentOperator', { operator: TOC[operator] ?? '' }),
        [{ text: formatMessage('forms.alert.close') }],
      );
      return;
    }
    goToFollowUp(Routes.REPORT_FAULT_LOCATION, { stationName: name, stationCrs: crs });
  };

  return (
    <FaultFormScreen
      {...frame}
      hasOwnScroll
      title={formatMessage('faultStationScreen.screenTitle')}
      onGoBack={backToReview}
    >
      <StationSelector
        excludeOtherTOCs
        excludeGroupStations
        noStationFoundLabelKey="faultStationScreen.noStations"
        onSelectStation={handleStationSelected}
      />
    </FaultFormScreen>
  );
};

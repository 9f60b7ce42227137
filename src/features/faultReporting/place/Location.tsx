import { ChoiceTile, ChoiceTiles } from '@/components/forms/ChoiceTile';
import { BannerComponent } from '@/components/status/BannerComponent';
import { FaultLocation } from '@/config/faultReporting';
import { BannerState } from '@/config/home';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useTheme } from '@/theme/ThemeProvider';
import { FaultFormScreen } from '../FaultFormScreen';
import type { FaultStepProps } from '../reportFaultParameters';
import { useFaultStep } from '../useFaultStep';
import { faultLocations } from './faultLocations';
import { LoadingPlaceholder } from './LoadingPlaceholder';
import { useFaultLocations } from './useFaultLocations';

/** Asks where in the station the fault is. */
export const Location = (props: FaultStepProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const { report, frame, goOn, goToFollowUp } = useFaultStep(props);
  const { locations, loading } = useFaultLocations(report.stationCrs);

  const choose = (location: FaultLocation) =>
    location === FaultLocation.PLATFORM
      ? goToFollowUp(Routes.REPORT_FAULT_PLATFORM, { location })
      : goOn(Routes.REPORT_FAULT_DESCRIPTION, { location, platformNumber: '' });

  return (
    <FaultFormScreen {...frame} title={formatMessage('faultLocationScreen.screenTitle')}>
      {loading && <LoadingPlaceholder />}
      {!loading && !locations?.length && (
        <BannerComponent
          state={BannerState.WARNING}
          title={formatMessage('faultLocationScreen.errorUnknown')}
        />
      )}
      <ChoiceTiles>
        {locations?.map((location) => {
          const { Icon, label } = faultLocations[location];
          return (
            <ChoiceTile
              key={location}
              isSmall
              label={formatMessage(label)}
              onPress={() => choose(location)}
            >
              <Icon width={48} height={48} color={icon.secondary} />
            </ChoiceTile>
          );
        })}
      </ChoiceTiles>
    </FaultFormScreen>
  );
};

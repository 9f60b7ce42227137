import { useEffect, useState } from 'react';
import { BannerComponent } from '@/components/status/BannerComponent';
import { useConfig } from '@/config/Config';
import { BannerState } from '@/config/home';
import { canPinStation, isSameStation } from '@/features/home/stationsWidgetSlice';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { StationRecord } from '@/model/Station';
import { showSystemAlert } from '@/platform/systemAlert';
import { useDispatch } from '@/store/hooks';
import { PinFilled } from '@/theme/icons/controls';
import { useTheme } from '@/theme/ThemeProvider';
import type { CommonJourneyStations } from '../CommonJourney';
import { clearPinnedNewJourneyStations } from '../commonJourneysWidgetSlice';
import { PinStationItem } from './PinStationItem';
import { PromptSheet, Strong } from './PromptSheet';

interface PinStationModalProps {
  isVisible?: boolean;
  loading?: boolean;
  newJourneyStations: Partial<CommonJourneyStations>;
  pinnedStationsLength: number;
  pinedStations: readonly StationRecord[];
  onAgree: () => void;
}

/** Offers to pin the stations of a new journey as well. */
export const PinStationModal = ({
  isVisible = false,
  loading,
  newJourneyStations: { from, to, via },
  pinnedStationsLength,
  pinedStations,
  onAgree,
}: PinStationModalProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { maxWidgetStations } = useConfig();
  const { primary } = useTheme().semantic.icon;
  const [wasTapped, setWasTapped] = useState(false);
  const isPinned = (station: StationRecord) =>
    pinedStations.some((pinned) => isSameStation(pinned, station));
  const offered = [from, to, via]
    .filter((station) => station !== undefined)
    .filter((station) => station.name && canPinStation(station));
  const areAllPinned = offered.every(isPinned);
  const isFull = pinnedStationsLength >= maxWidgetStations;
  const isOpen = isVisible && (wasTapped || (!isFull && !areAllPinned));
  const isOfferVoid = isVisible && isFull && !wasTapped;
  const maxPinned = formatMessage('pinStationModal.maxPinned');
  const allowance = formatMessage('pinStationModal.maxPinnedAllowance', { maxWidgetStations });

  useEffect(() => {
    if (isOfferVoid) {
      dispatch(clearPinnedNewJourneyStations());
    }
  }, [isOfferVoid, dispatch]);
  const isOpenAndFull = isOpen && isFull;
  useEffect(() => {
    if (isOpenAndFull) {
      showSystemAlert(maxPinned, allowance);
    }
  }, [isOpenAndFull, maxPinned, allowance]);

  return (
    <PromptSheet
      isVisible={isOpen}
      icon={<PinFilled width={50} height={50} color={primary} />}
      heading={
        <>
          {formatMessage('pinStationModal.titleFrom')}
          <Strong>{from?.name}</Strong>
          {formatMessage('pinStationModal.titleTo')}
          <Strong>{to?.name}</Strong>
          {formatMessage('pinStationModal.titlePinned')}
        </>
      }
      headingLabel={formatMessage('pinStationModal.sr.title', { from: from?.name, to: to?.name })}
      text={formatMessage('pinStationModal.body')}
      buttonText={formatMessage('pinStationModal.doneButtonText')}
      loading={loading}
      onAgree={() => {
        setWasTapped(false);
        onAgree();
      }}
    >
      {offered.map((station) => (
        <PinStationItem
          key={station.crs}
          station={station}
          pinned={isPinned(station)}
          maxPinned={isFull}
          onInteraction={() => setWasTapped(true)}
        />
      ))}
      {isFull && <BannerComponent state={BannerState.ATTENTION} title={maxPinned} />}
    </PromptSheet>
  );
};

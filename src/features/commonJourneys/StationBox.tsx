/*
 * Wraps a caret button in the station picker, for one end of a journey or its via station. It
 * keeps no state: the chosen station goes up through `onSelect` and comes back as `station`.
 */
import { CaretButton } from '@/components/buttons/CaretButton';
import { SelectStationModal } from '@/components/stations/SelectStationModal';
import { CaretButtonVariants } from '@/config/appearance';
import { TenantConfig } from '@/config/tenantConfig';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { StationRecord } from '@/model/Station';
import { useTheme } from '@/theme/ThemeProvider';

interface StationBoxProps {
  /**
   * Also part of the message keys, so a new value needs both a spoken label and a placeholder.
   */
  end: 'leavingFrom' | 'goingTo' | 'goingVia';
  station?: StationRecord;
  hasError?: boolean;
  onSelect: (station: StationRecord) => void;
}

/** Shows and changes one station of a journey that is about to be pinned. */
export const StationBox = ({ end, station, hasError = false, onSelect }: StationBoxProps) => {
  const formatMessage = useFormatMessage();
  const { negativeBold } = useTheme().semantic.text;
  const label = formatMessage(`addCommonJourneyModal.sr.${end}`);
  // Group stations are left out, except for a configured few, and a via station does not get that
  // exception. Once Guildford is chosen, the spoken label is the base label followed by ",
  // Guildford". Without an error the spread adds no `borderColor` at all, so the button's own
  // border stands.
  return (
    <SelectStationModal
      excludeGroupStations
      includeSomeGroupStationNlcs={
        end === 'goingVia' ? undefined : TenantConfig.includedGroupStationInCMJSearchNlcs
      }
      searchButtonSRLabel={station ? `${label}, ${station.name}` : label}
      onSelectStation={onSelect}
    >
      <CaretButton
        label={station?.name ?? formatMessage(`addCommonJourneyModal.${end}.placeholder`)}
        variant={station ? CaretButtonVariants.SECONDARY : CaretButtonVariants.TERTIARY}
        {...(hasError && { borderColor: negativeBold })}
      />
    </SelectStationModal>
  );
};

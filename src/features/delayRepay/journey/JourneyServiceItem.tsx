import { RadioRow } from '@/components/forms/RadioRow';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { DRService } from './getDelayRepayServices';

interface JourneyServiceItemProps {
  service: DRService;
  isSelected: boolean;
  onPress: () => void;
}

/** A train to choose. */
export const JourneyServiceItem = ({ service, isSelected, onPress }: JourneyServiceItemProps) => {
  const formatMessage = useFormatMessage();
  const { departureTime, destination, toc } = service;
  const station = destination?.name ?? '';
  const way = formatMessage('drClaim.journeyManualInput.form.toStation', { station });
  const label = `${departureTime.slice(0, 5)} ${way}`;
  const operator = formatMessage('drClaim.journeyManualInput.form.operator', {
    operator: toc?.name ?? '',
  });
  return (
    <RadioRow
      label={label}
      srLabel={`${label}, ${operator}`}
      description={operator}
      isSelected={isSelected}
      onSelect={onPress}
    />
  );
};

import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BannerComponent } from '@/components/status/BannerComponent';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { BoldText } from '@/components/text/presets';
import { BannerState } from '@/config/home';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { RadioGroup } from '../wizard/RadioGroup';
import type { DRService } from './getDelayRepayServices';
import { JourneyServiceItem } from './JourneyServiceItem';

interface LegServicesProps {
  /** Undefined until they have been looked up. */
  services?: readonly DRService[];
  isLoading: boolean;
  chosen?: DRService;
  onChoose: (service: DRService) => void;
  onManualJourneyDetailsPress: () => void;
}

/** The trains that fit a leg, or the way on when there are none. */
export const LegServices = ({
  services,
  isLoading,
  chosen,
  onChoose,
  onManualJourneyDetailsPress,
}: LegServicesProps) => {
  const formatMessage = useFormatMessage();
  if (isLoading) {
    return <LoadingIndicator />;
  }
  if (!services) {
    return null;
  }
  if (services.length === 0) {
    return (
      <>
        <BannerComponent
          state={BannerState.WARNING}
          title={formatMessage('drClaim.journeyManualInput.form.noServices')}
          withoutMarginBottom
        />
        <PrimaryButton onPress={onManualJourneyDetailsPress}>
          {formatMessage('drClaim.journeyManualInput.form.manuallyEnterJourney')}
        </PrimaryButton>
      </>
    );
  }
  const title = formatMessage('drClaim.journeyManualInput.form.servicesTitle');
  return (
    <>
      <BoldText role="heading">{title}</BoldText>
      <RadioGroup label={title}>
        {services.map((service) => (
          <JourneyServiceItem
            key={service.uid}
            service={service}
            isSelected={service === chosen}
            onPress={() => onChoose(service)}
          />
        ))}
      </RadioGroup>
    </>
  );
};

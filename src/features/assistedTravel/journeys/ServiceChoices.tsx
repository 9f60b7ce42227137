import { BannerComponent } from '@/components/status/BannerComponent';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { BoldText } from '@/components/text/presets';
import { BannerState } from '@/config/home';
import type { FoundJourney } from '@/features/journeyAlerts/trains/getPassengerAssistServices';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { ReadFailure } from '../home/ReadFailure';
import { ServiceRow } from './ServiceRow';
import type { usePassengerAssistServices } from './usePassengerAssistServices';

interface ServiceChoicesProps {
  search: ReturnType<typeof usePassengerAssistServices>;
  /** Whether the customer knows already why there are no trains. */
  isExplained: boolean;
  selected?: FoundJourney;
  onSelect: (service: FoundJourney) => void;
}

/** The trains that were found. */
export const ServiceChoices = ({
  search,
  isExplained,
  selected,
  onSelect,
}: ServiceChoicesProps) => {
  const formatMessage = useFormatMessage();
  const { services, isLoading, error, searchAgain } = search;
  const heading = formatMessage('journeyForm.selectService');
  if (isLoading) {
    return <ScreenLoading fixedHeight />;
  }
  if (!services) {
    return error ? <ReadFailure onRetry={searchAgain} /> : null;
  }
  if (services.length === 0) {
    return isExplained ? null : (
      <BannerComponent
        state={BannerState.WARNING}
        title={formatMessage('journeyForm.noServicesThisDay')}
      />
    );
  }
  return (
    <List role="radiogroup" aria-label={heading}>
      <BoldText role="heading">{heading}</BoldText>
      {services.map((service) => (
        <ServiceRow
          key={service.id}
          service={service}
          isSelected={service.id === selected?.id}
          onPress={() => onSelect(service)}
        />
      ))}
    </List>
  );
};

const List = styled.View(({ theme }) => ({ gap: theme.margins.sm }));

import { BannerComponent } from '@/components/status/BannerComponent';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { BoldText } from '@/components/text/presets';
import { BannerState } from '@/config/home';
import type { FoundJourney } from '@/features/journeyAlerts/trains/getPassengerAssistServices';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { ReadFailure } from '../home/ReadFailure';
import { ServiceRow } from './ServiceRow';
import type { usePassengerAssistServices } from './usePassengerAssistServices';

interface ServiceChoicesProps {
  search: ReturnType<typeof usePassengerAssistServices>;
  /** Why there are no trains, unless the customer knows already. */
  emptyText?: MessageId;
  selected?: FoundJourney;
  onSelect: (service: FoundJourney) => void;
}

/** The trains that were found. */
export const ServiceChoices = ({ search, emptyText, selected, onSelect }: ServiceChoicesProps) => {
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
    return emptyText ? (
      <BannerComponent state={BannerState.WARNING} title={formatMessage(emptyText)} />
    ) : null;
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

import type { ReactNode } from 'react';
import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { SecondaryText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { JourneyRow } from './JourneyRow';
import { SelectedTrains } from './TimeChips';
import type { TrainChoice } from './useTrainChoice';

interface TrainListProps {
  choice: TrainChoice;
  /** Whether "Earlier" goes away, rather than being disabled, when there is nothing earlier. */
  isEarlierHidden?: boolean;
  /** In place of the title that speaks of alerts. */
  title?: string;
  /** In place of the text that there are no trains. */
  empty?: ReactNode;
}

/** The trains that were found, to choose from. */
export const TrainList = ({ choice, isEarlierHidden = false, title, empty }: TrainListProps) => {
  const formatMessage = useFormatMessage();
  const { services, selected, toggle } = choice;
  if (choice.isLoading) {
    return <ScreenLoading fixedHeight />;
  }
  if (choice.hasFailed && !services) {
    return (
      <SecondaryText>{formatMessage('createAlert.journeyScreen.results.failed')}</SecondaryText>
    );
  }
  if (!services) {
    return null;
  }
  if (services.length === 0) {
    return (
      empty ?? (
        <SecondaryText>{formatMessage('createAlert.journeyScreen.results.none')}</SecondaryText>
      )
    );
  }
  return (
    <List>
      <Title>{title ?? formatMessage('createAlert.journeyScreen.results.title')}</Title>
      {!title && (
        <SecondaryText>{formatMessage('createAlert.journeyScreen.results.subtitle')}</SecondaryText>
      )}
      {!(isEarlierHidden && choice.isEarlierOver) && (
        <SecondaryButton disabled={choice.isEarlierOver} onPress={choice.showEarlier}>
          {formatMessage('createAlert.journeyScreen.results.earlier')}
        </SecondaryButton>
      )}
      {services.map((service) => (
        <JourneyRow
          key={service.id}
          service={service}
          selected={selected.some(({ id }) => id === service.id)}
          toggleSelected={() => toggle(service)}
        />
      ))}
      <SecondaryButton disabled={choice.isLaterOver} onPress={choice.showLater}>
        {formatMessage('createAlert.journeyScreen.results.later')}
      </SecondaryButton>
      {selected.length > 0 && <SelectedTrains journeys={selected} onRemove={toggle} />}
    </List>
  );
};

const List = styled.View(({ theme }) => ({ gap: theme.margins.sm }));

const Title = styled(SecondaryText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontWeight: 500,
}));

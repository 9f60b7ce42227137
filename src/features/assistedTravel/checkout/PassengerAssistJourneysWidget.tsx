import { useEffect, useEffectEvent } from 'react';
import { BannerComponent } from '@/components/status/BannerComponent';
import { BaseText } from '@/components/text/BaseText';
import { SmallText } from '@/components/text/presets';
import { BannerState } from '@/config/home';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useDispatch, useSelector } from '@/store/hooks';
import { styled } from '@/theme/styled';
import { JourneyItemPassengerAssist } from './JourneyItemPassengerAssist';
import {
  getHasUserTriedToProceed,
  getNumSelectedJourneys,
  getSelectedJourneys,
  setSelectedJourneys,
} from './passengerAssistSlice';
import {
  type AssistanceOrderService,
  filterSelectedJourneys,
  getInitialJourneySelection,
} from './selectedJourneys';

/** Lets the customer choose the journeys on which help is needed. */
export const PassengerAssistJourneysWidget = ({
  orderServices,
}: {
  orderServices: readonly AssistanceOrderService[];
}) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const selected = useSelector(getSelectedJourneys);
  const num = useSelector(getNumSelectedJourneys);
  const hasUserTriedToProceed = useSelector(getHasUserTriedToProceed);
  const ids = getInitialJourneySelection(selected);

  const select = (chosen: readonly string[]) =>
    dispatch(setSelectedJourneys(filterSelectedJourneys(chosen, orderServices)));

  // Trips may have left the order since the journeys were chosen. Later on none is dropped by itself: the
  // checkout takes trips out of the order for a moment.
  const selectAnew = useEffectEvent(() => {
    select(ids);
  });
  useEffect(() => selectAnew(), []);

  const toggle = (id: string) => {
    select(ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]);
  };

  return (
    <Block>
      <Row>
        <Title role="heading">{formatMessage('passengerAssist.journeysWidget.title')}</Title>
        <SmallText>
          {formatMessage('passengerAssist.journeysWidget.selectedJourneys', { num })}
        </SmallText>
      </Row>
      {orderServices.map((service) => (
        <JourneyItemPassengerAssist
          key={service.id}
          service={service}
          currentSelection={ids}
          onPress={toggle}
        />
      ))}
      {hasUserTriedToProceed && num === 0 && (
        <BannerComponent
          state={BannerState.WARNING}
          title={formatMessage('passengerAssist.journeysWidget.selectedJourneys.error')}
          withoutMarginBottom
        />
      )}
    </Block>
  );
};

const Block = styled.View(({ theme }) => ({ gap: theme.margins.sm2 }));

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'baseline',
  justifyContent: 'space-between',
  gap: theme.margins.xs,
}));

const Title = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  fontWeight: 500,
}));

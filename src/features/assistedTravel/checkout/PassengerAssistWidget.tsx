import { useEffect, useEffectEvent, useState } from 'react';
import { SwitchCard } from '@/components/forms/SwitchCard';
import { BannerComponent } from '@/components/status/BannerComponent';
import { SecondaryText } from '@/components/text/presets';
import { BannerState } from '@/config/home';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { store } from '@/store/handle';
import { useDispatch, useSelector } from '@/store/hooks';
import { AccessibilityFilled } from '@/theme/icons/accessibility';
import { styled } from '@/theme/styled';
import { PassengerAssistJourneysWidget } from './PassengerAssistJourneysWidget';
import { PassengerAssistProfileWidget } from './PassengerAssistProfileWidget';
import {
  addAutoSelectedJourneys,
  getIsBookingAssistance,
  getSelectedJourneys,
  setIsBookingAssistance,
} from './passengerAssistSlice';
import { filterSelectedJourneys, getInitialJourneySelection } from './selectedJourneys';
import { useOrderServices } from './useOrderServices';

interface PassengerAssistWidgetProps {
  /** Help can be booked for one passenger only. */
  hasManyPassengers: boolean;
  navigateToLogin?: () => void;
}

/** Lets the customer ask for help on the journeys that are being bought. */
export const PassengerAssistWidget = ({
  hasManyPassengers,
  navigateToLogin,
}: PassengerAssistWidgetProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { isAuthenticated } = useSession();
  const orderServices = useOrderServices();
  const isOn = useSelector(getIsBookingAssistance);
  const [isPressed, setIsPressed] = useState(false);

  const selectNewest = useEffectEvent(() => {
    const newest = orderServices.at(-1);
    if (!newest) {
      return;
    }
    // The trip has another id since seats were requested, but its journeys have not.
    const state = store.getState();
    const known = [
      ...getInitialJourneySelection(getSelectedJourneys(state)),
      ...(state.passengerAssist.autoSelectedJourneyIds ?? []),
    ];
    if (filterSelectedJourneys(known, [newest]).length === 0) {
      const ids = [newest.outboundService?.journey?.id, newest.returnService?.journey?.id];
      const selectedJourneys = filterSelectedJourneys(
        ids.filter((id) => id !== undefined),
        [newest],
      );
      dispatch(addAutoSelectedJourneys({ selectedJourneys, serviceId: newest.id }));
    }
  });
  useEffect(() => selectNewest(), []);

  const toggle = () => {
    setIsPressed(true);
    if (isOn) {
      dispatch(setIsBookingAssistance(false));
    } else if (!isAuthenticated) {
      navigateToLogin?.();
    } else if (!hasManyPassengers) {
      dispatch(setIsBookingAssistance(true));
    }
  };

  return (
    <SwitchCard
      Icon={AccessibilityFilled}
      title={formatMessage('passengerAssist.title')}
      isOn={isOn}
      onToggle={toggle}
    >
      <Line />
      <SecondaryText>{formatMessage('passengerAssist.moreInfo')}</SecondaryText>
      {hasManyPassengers && (isPressed || isOn) && (
        <>
          <BannerComponent
            state={BannerState.WARNING}
            title={formatMessage('passengerAssist.profile.errors.tooManyPassengers')}
            withoutMarginBottom
          />
          <BannerComponent
            state={BannerState.INFO}
            title={formatMessage('passengerAssist.profile.info.tooManyPassengers')}
            withoutMarginBottom
          />
        </>
      )}
      {isOn && !hasManyPassengers && (
        <>
          <PassengerAssistProfileWidget />
          <PassengerAssistJourneysWidget orderServices={orderServices} />
        </>
      )}
    </SwitchCard>
  );
};

const Line = styled.View(({ theme }) => ({
  height: 1,
  backgroundColor: theme.semantic.line.primary,
}));

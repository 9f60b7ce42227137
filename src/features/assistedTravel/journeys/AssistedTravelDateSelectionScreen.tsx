import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { FormStep } from '@/components/forms/FormStep';
import { useFormDraft } from '@/components/forms/useFormDraft';
import { useRedrawAfterAMinute } from '@/components/status/useRedrawAfterAMinute';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ServiceTime } from '@/model/ServiceTime';
import { useSession } from '@/services/session/useSession';
import { shallowEqual, useDispatch, useSelector } from '@/store/hooks';
import { type AssistBookingParameters, bookingFlow } from '../assistanceParameters';
import {
  getTravelAssistSelectedDays,
  setTravelAssistReturnSelectedDay,
  setTravelAssistSelectedDay,
} from '../assistedTravelSlice';
import { AnotherDay } from './AnotherDay';
import { AssistedTravelDateSelectionItem } from './AssistedTravelDateSelectionItem';
import { leaveForTabs } from './leaveForTabs';

type DateSelectionProps = NativeStackScreenProps<
  AssistBookingParameters,
  typeof Routes.ASSIST_BOOKING_DATE_SELECTION | typeof Routes.ASSIST_BOOKING_RETURN_DATE_SELECTION
>;

const DAYS = [0, 1, 2, 3, 4, 5, 6];

const getNextStep = (isReturn: boolean, isSignedIn: boolean) => {
  if (isReturn) {
    return isSignedIn
      ? Routes.ASSIST_BOOKING_RETURN_PREVIOUS_JOURNEYS_SELECTION
      : Routes.ASSIST_BOOKING_RETURN_DETAILS;
  }
  return isSignedIn
    ? Routes.ASSIST_BOOKING_PREVIOUS_JOURNEYS_SELECTION
    : Routes.ASSIST_BOOKING_OUTWARD_DETAILS;
};

/** On which day help is needed, on the way there or back. */
export const AssistedTravelDateSelectionScreen = (props: DateSelectionProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { isAuthenticated } = useSession();
  useRedrawAfterAMinute();
  const { goOn } = useFormDraft(props, bookingFlow);
  const { selectedDay } = useSelector(getTravelAssistSelectedDays, shallowEqual);
  const { step, isReturnJourney = false } = props.route.params ?? {};
  const firstDay =
    isReturnJourney && selectedDay ? new ServiceTime(`${selectedDay}T00:00:00`) : ServiceTime.now();

  const choose = (date: ServiceTime) => {
    const day = date.formatDate();
    const next = getNextStep(isReturnJourney, isAuthenticated);
    if (isReturnJourney) {
      dispatch(setTravelAssistReturnSelectedDay({ returnSelectedDay: day }));
      goOn(next, undefined, { returnJourney: [] });
    } else {
      dispatch(setTravelAssistSelectedDay({ selectedDay: day }));
      // Trains of another day no longer count.
      goOn(next, undefined, { outwardJourney: undefined, returnJourney: undefined });
    }
  };
  return (
    <FormStep
      title={formatMessage(
        isReturnJourney
          ? 'assistedTravel.returnDateSelection.title'
          : 'assistedTravel.dateSelection.title',
      )}
      progress={step}
      onClose={leaveForTabs}
      closeQuestion="leave"
    >
      {DAYS.map((days) => (
        <AssistedTravelDateSelectionItem
          key={days}
          date={firstDay.plus({ days })}
          onPress={choose}
        />
      ))}
      <AnotherDay onPick={choose} />
    </FormStep>
  );
};

import { zodResolver } from '@hookform/resolvers/zod';
import { FormProvider, useForm } from 'react-hook-form';
import { z } from 'zod';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useInvalidFieldsAlert } from '@/components/forms/useInvalidFieldsAlert';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { LondonClockDate } from '@/model/londonTime';
import type { StationRecord } from '@/model/Station';
import { useDispatch, useSelector } from '@/store/hooks';
import { parseManualJourneyToDRJourney } from '../drafts/claimJourney';
import { getDelayRepayDetailsItem, setDelayRepayDetails } from '../drafts/delayRepayDetailsSlice';
import { ClaimStep } from '../wizard/ClaimStep';
import type { ClaimScreenProps, EnteredLeg } from '../wizard/claimParameters';
import { StationField, stationRule, TimeField, timeRule } from './journeyFields';

const rules = z.object({
  leavingFrom: stationRule,
  goingTo: stationRule,
  via: z.custom<StationRecord | null>(),
  departingTime: timeRule,
});

interface JourneyValues {
  leavingFrom: StationRecord | null;
  goingTo: StationRecord | null;
  via: StationRecord | null;
  departingTime: LondonClockDate | null;
}

/** The whole journey, as far as its legs were entered. */
const joinLegs = (legs: readonly EnteredLeg[]): JourneyValues => {
  const [first, last] = [legs[0], legs.at(-1)];
  return {
    leavingFrom: first?.from ?? first?.leavingFrom ?? null,
    goingTo: last?.to ?? last?.goingTo ?? null,
    via: null,
    departingTime: first?.departingAround ?? null,
  };
};

type JourneyDetailsManualInputProps = ClaimScreenProps<
  typeof Routes.DELAY_REPAY_JOURNEY_DETAILS_MANUAL_INPUT
>;

/** Asks for the ends and the time of a journey whose trains were not found. */
export const JourneyDetailsManualInput = ({
  navigation,
  route,
}: JourneyDetailsManualInputProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { delayedDate } = useSelector(getDelayRepayDetailsItem);
  const form = useForm<JourneyValues, unknown, z.output<typeof rules>>({
    defaultValues: joinLegs(route.params?.legs ?? []),
    resolver: zodResolver(rules),
    shouldFocusError: false,
  });
  const showInvalidFields = useInvalidFieldsAlert(form);

  const confirm = ({ leavingFrom, goingTo, via, departingTime }: z.output<typeof rules>) => {
    if (!delayedDate) {
      return;
    }
    const journeyDetails = { from: leavingFrom, to: goingTo, via: via ?? undefined, departingTime };
    const journey = parseManualJourneyToDRJourney(journeyDetails, delayedDate);
    dispatch(setDelayRepayDetails({ journey, journeyDetails }));
    navigation.navigate(Routes.DELAY_REPAY_DELAY_REASON);
  };

  const confirmLabel = formatMessage('drClaim.journeyManualInput.nextButton');
  return (
    <FormProvider {...form}>
      <ClaimStep
        title={formatMessage('drClaim.journeyDetailsManualInput.title')}
        heading={formatMessage('drClaim.journeyDetailsManualInput.subtitle')}
        button={
          <PrimaryButton
            accessibilityLabel={confirmLabel}
            onPress={form.handleSubmit(confirm, showInvalidFields)}
          >
            {confirmLabel}
          </PrimaryButton>
        }
      >
        <StationField name="leavingFrom" />
        <StationField name="goingTo" />
        <StationField name="via" />
        <TimeField name="departingTime" />
      </ClaimStep>
    </FormProvider>
  );
};

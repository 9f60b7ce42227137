import { useState } from 'react';
import type { DaysOfWeek } from '@/config/dates';
import { Routes } from '@/config/routes';
import { getDayKind } from '@/features/journeyAlerts/alertDays';
import { AlertDays } from '@/features/journeyAlerts/form/AlertDays';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { OneClickStep } from '../OneClickStep';
import type { RegularJourneyScreenProps } from '../oneClickParameters';

type Props = RegularJourneyScreenProps<typeof Routes.OCDR_DAYS>;

/** On which days the customer makes the journey. */
export const OCDRDays = ({ navigation, route }: Props) => {
  const { journeyToEdit, favoriteJourneys } = route.params ?? {};
  const formatMessage = useFormatMessage();
  const { customerId } = useSession();
  const [days, setDays] = useState<readonly DaysOfWeek[]>(
    () => journeyToEdit?.daysOfWeek.map((day) => day.toUpperCase() as DaysOfWeek) ?? [],
  );

  const goOn = () =>
    navigation.navigate(Routes.OCDR_JOURNEY, {
      ocdrForm: {
        cocsCustomerId: customerId ?? -1,
        daysOfWeek: days,
        journeyType: getDayKind(days[0]),
      },
      favoriteJourneys,
      journeyToEdit,
    });

  return (
    <OneClickStep
      title={formatMessage('oneClickDR.days.title')}
      heading={formatMessage('oneClickDR.days.screenSubheading')}
      hideBackButton
      buttonLabel={formatMessage('oneClickDR.days.next')}
      isIncomplete={days.length === 0}
      onNext={goOn}
    >
      <AlertDays value={days} onChange={setDays} isForJourney />
    </OneClickStep>
  );
};

import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { useSignInAgain } from '@/components/forms/useSignInAgain';
import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { APIErrorMessage } from '@/config/apiErrors';
import { ChangeoverSearchError } from '@/config/changeovers';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useTask } from '@/services/tasks/useTask';
import { store } from '@/store/handle';
import { useDispatch } from '@/store/hooks';
import type { ChangeoversParameters } from '../changeoverParameters';
import { resetChangeoversSearchState, resetChangeoversState } from '../changeoversSlice';
import { fetchChangeoversTicketsAction } from '../draftOperations';
import { Section } from '../Section';
import { getChangeoversSearchLoading } from '../selectors';
import type { ChangeoverFailure } from '../serializeError';
import { TicketBriefCard } from '../ticketBrief/TicketBriefCard';
import { useLeaveChangeovers } from '../useLeaveChangeovers';
import { StationField } from './StationField';
import { useJourneyChoice } from './useJourneyChoice';

type SearchNewJourneyProps = NativeStackScreenProps<
  ChangeoversParameters,
  typeof Routes.CHANGEOVERS_SEARCH_NEW_JOURNEY
>;

/** Asks between which stations the new season ticket shall be. */
export const SearchNewJourney = ({ navigation, route }: SearchNewJourneyProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const showFailure = useFailureAlert();
  const signInAgain = useSignInAgain();
  const { currentTicket } = route.params ?? {};
  const { stations, invalid, choose, check } = useJourneyChoice(currentTicket);

  const { run: search, isRunning } = useTask(
    () =>
      dispatch(
        fetchChangeoversTicketsAction({
          origin: stations.origin?.nlc,
          destination: stations.destination?.nlc,
          orderId: currentTicket?.orderId,
        }),
      ).unwrap(),
    {
      isStep: true,
      onDone: (options) => {
        if (options.length > 0) {
          navigation.navigate(Routes.CHANGEOVERS_RESULTS_NEW_JOURNEY, route.params);
        }
      },
      onFailed: async (failure) => {
        if ((await signInAgain()) || !navigation.isFocused()) {
          return;
        }
        const { errorType, isUnanswered } = failure as ChangeoverFailure;
        if (errorType === ChangeoverSearchError.CANNOT_BE_FULFILLED) {
          navigation.navigate(Routes.CHANGEOVERS_ERROR_CANNOT_BE_FULFILLED, {
            origin: stations.origin?.name,
            destination: stations.destination?.name,
          });
        } else if (isUnanswered) {
          showFailure(APIErrorMessage.NETWORK_FAIL);
        } else {
          navigation.navigate(Routes.CHANGEOVERS_ERROR_ROUTE_IS_NOT_AVAILABLE);
        }
      },
    },
  );

  // A search that still runs, here or in the other tab, will put its answer into this state.
  const forgetEarlier = useEffectEvent(() => {
    if (!isRunning && !getChangeoversSearchLoading(store.getState())) {
      dispatch(resetChangeoversState());
    }
  });
  useFocusEffect(useCallback(() => forgetEarlier(), []));
  useEffect(
    () => () => {
      dispatch(resetChangeoversSearchState());
    },
    [dispatch],
  );

  return (
    <Screen
      title={formatMessage('changeover.options.header.title')}
      titleSRLabel={formatMessage('changeover.options.header.title.sr.searchNewJourney')}
      onGoBack={useLeaveChangeovers()}
      gap="lg"
    >
      <Section title={formatMessage('changeover.options.title.currentSeasonTicket')}>
        {currentTicket && <TicketBriefCard qorb={currentTicket} />}
      </Section>
      <Section title={formatMessage('changeover.options.title.newSeasonTicket')}>
        <Card>
          <StationField
            name="origin"
            station={stations.origin}
            isInvalid={invalid.origin}
            onSelect={choose('origin')}
          />
          <StationField
            name="destination"
            station={stations.destination}
            isInvalid={invalid.destination}
            onSelect={choose('destination')}
          />
        </Card>
        <PrimaryButton loading={isRunning} disabled={isRunning} onPress={() => check() && search()}>
          {formatMessage('changeover.options.search.cta.findTickets')}
        </PrimaryButton>
      </Section>
    </Screen>
  );
};

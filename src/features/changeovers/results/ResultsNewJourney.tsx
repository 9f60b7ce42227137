import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useState } from 'react';
import { useSignInAgain } from '@/components/forms/useSignInAgain';
import { Screen } from '@/components/layout/Screen';
import { BannerComponent } from '@/components/status/BannerComponent';
import { BannerState } from '@/config/home';
import type { QorbsClassType } from '@/config/qorbs';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useTask } from '@/services/tasks/useTask';
import { store } from '@/store/handle';
import { useDispatch, useSelector } from '@/store/hooks';
import type { ChangeoversParameters } from '../changeoverParameters';
import { createDraftChangeoverAction } from '../draftOperations';
import { settleSeasons } from '../payment/changeoverPurchase';
import { Section } from '../Section';
import {
  getChangeoversDraft,
  getChangeoversIsBusy,
  getChangeoversOptions,
  getHasChangeoversOptions,
} from '../selectors';
import { TicketBriefInfo } from '../ticketBrief/TicketBriefInfo';
import { type OnPricePress, TicketOptionsItem } from './TicketOptionsItem';

type ResultsNewJourneyProps = NativeStackScreenProps<
  ChangeoversParameters,
  typeof Routes.CHANGEOVERS_RESULTS_NEW_JOURNEY
>;

const failure = Routes.CHANGEOVERS_ERROR_TICKET_HAS_NOT_BEEN_CHANGED;

interface Choice {
  readonly customId: string;
  readonly classType: QorbsClassType;
  readonly isRefund: boolean;
}

/** Offers the new tickets, each with what the exchange would cost. */
export const ResultsNewJourney = ({ navigation, route }: ResultsNewJourneyProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const signInAgain = useSignInAgain();
  const options = useSelector(getChangeoversOptions);
  const { currentTicket } = route.params ?? {};
  const hasOptions = useSelector((state) =>
    getHasChangeoversOptions(state, currentTicket?.orderId),
  );
  const [chosen, setChosen] = useState<Choice>();

  useFocusEffect(
    useCallback(() => {
      if (!hasOptions) {
        navigation.popTo(Routes.CHANGEOVERS_SEARCH_NEW_JOURNEY, route.params);
      }
    }, [hasOptions, navigation, route.params]),
  );

  /** Money that was asked for earlier comes first, be it for another season ticket: there is one draft at a time. */
  const draftChangeover = async ({ customId, classType }: Choice) => {
    const option = options.find((one) => one.customId === customId);
    const offer = option?.classOptions.find((one) => one.classType === classType);
    if (!option || !offer || !currentTicket) {
      return undefined;
    }
    const settlement = getChangeoversIsBusy(store.getState()) ? 'unsettled' : await settleSeasons();
    if (settlement !== 'free') {
      return settlement;
    }
    const { draft } = await dispatch(
      createDraftChangeoverAction({
        orderId: currentTicket.orderId,
        ticketId: currentTicket.id,
        fromOrigin: currentTicket.origin?.nlc,
        fromDestination: currentTicket.destination?.nlc,
        fromRouteCode: currentTicket.routeCode,
        toRouteCode: option.routeCode,
        toOrigin: option.origin,
        toDestination: option.destination,
        daysRemaining: offer.changeoverCalculation.daysRemaining,
        newPrice: offer.price,
        oldPrice: currentTicket.price,
      }),
    ).unwrap();
    // A payment that has begun in the other tab meanwhile keeps its own draft.
    return getChangeoversDraft(store.getState())?.id === draft.id ? draft : 'unsettled';
  };

  const { run: choose, isRunning } = useTask(draftChangeover, {
    isStep: true,
    onDone: (result, [choice]) => {
      if (result === 'unsettled') {
        navigation.navigate(failure, {
          isRefund: choice.isRefund,
          isUnknown: true,
          isEarlier: true,
        });
      } else if (result && result !== 'paid') {
        navigation.navigate(Routes.CHANGEOVERS_PAYMENT, {
          ...route.params,
          ...choice,
          changeoverId: result.id,
        });
      }
    },
    onFailed: async (_failure, [{ isRefund }]) => {
      if (!(await signInAgain()) && navigation.isFocused()) {
        navigation.navigate(failure, { isRefund });
      }
    },
  });

  const handleTicketPricePress: OnPricePress = (customId, classType, isRefund) => {
    const choice = { customId, classType, isRefund };
    setChosen(choice);
    choose(choice);
  };

  return (
    <Screen
      title={formatMessage('changeover.options.header.title')}
      titleSRLabel={formatMessage('changeover.options.header.title.sr.resultsNewJourney')}
    >
      <Section title={formatMessage('changeover.options.title.newSeasonTicket')}>
        <BannerComponent
          state={BannerState.INFO}
          title={formatMessage('changeover.options.results.alert.info.cost')}
          withoutMarginBottom
        />
        {currentTicket &&
          hasOptions &&
          options.map((option, index) => (
            <TicketOptionsItem
              key={option.customId}
              customId={option.customId}
              routeDescription={option.routeDescription}
              classOptions={option.classOptions}
              isLoading={isRunning}
              loadingClassType={chosen?.customId === option.customId ? chosen.classType : undefined}
              onPricePress={handleTicketPricePress}
            >
              <TicketBriefInfo
                qorb={currentTicket}
                customOriginName={option.originName}
                customDestinationName={option.destinationName}
                withDetailedValidity
                accessibleIndex={index + 1}
              />
            </TicketOptionsItem>
          ))}
      </Section>
    </Screen>
  );
};

import { CommonActions } from '@react-navigation/native';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { generateDictionary } from '@/i18n/dictionary';
import { createFormatMessage, type FormatMessage } from '@/i18n/formatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { navigate, navigationReference } from '@/services/navigation';
import type { Journey } from './changeoverParameters';

const flowScreens: readonly string[] = [
  Routes.CHANGEOVERS_SEARCH_NEW_JOURNEY,
  Routes.CHANGEOVERS_RESULTS_NEW_JOURNEY,
  Routes.CHANGEOVERS_PAYMENT,
  Routes.CHANGEOVERS_ERROR_CANNOT_BE_FULFILLED,
  Routes.CHANGEOVERS_ERROR_ROUTE_IS_NOT_AVAILABLE,
  Routes.CHANGEOVERS_ERROR_TICKET_HAS_NOT_BEEN_CHANGED,
  Routes.CHANGEOVERS_SUCCESS,
];

/** Undefined before the first screen is there. */
export const getScreenInFront = () =>
  navigationReference.isReady() ? navigationReference.getCurrentRoute()?.name : undefined;

const isTabInFront = () =>
  navigationReference.isReady() &&
  navigationReference.getRootState()?.routes.at(-1)?.name === Routes.TABS_NAVIGATION;

export const getSuccessText = (formatMessage: FormatMessage, formerJourney?: Journey) => {
  const message = formatMessage('changeover.results.success.message');
  return formerJourney
    ? `${formatMessage('changeover.results.success.formerJourney', { ...formerJourney })}\n\n${message}`
    : message;
};

/**
 * Tells a customer, who may be on any screen, that the new ticket is there. It names the journey of the former one, as
 * they may be busy with another season ticket. What lies over the tabs, such as a form or a ticket, stays in front.
 */
export const openChangeoverSuccess = (formerJourney?: Journey) => {
  const params = { formerJourney };
  if (flowScreens.includes(getScreenInFront() ?? '')) {
    navigationReference.dispatch(CommonActions.navigate(Routes.CHANGEOVERS_SUCCESS, params));
  } else if (isTabInFront()) {
    navigate(Routes.TICKETS, {
      screen: Routes.CHANGEOVERS_NAVIGATION,
      params: { screen: Routes.CHANGEOVERS_SUCCESS, initial: true, params },
    });
  } else {
    const formatMessage = createFormatMessage(generateDictionary(Config.appTenant));
    showSystemAlert(
      formatMessage('changeover.results.success.title'),
      getSuccessText(formatMessage, formerJourney),
    );
  }
};

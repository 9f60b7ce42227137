import { CommonActions } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { Routes } from '@/config/routes';
import { navigationReference } from '@/services/navigation';
import { closeForms } from '@/services/openForms';
import { getOwnerId } from '@/services/session/sessionSlice';
import { useSelector } from '@/store/hooks';

const openFirstScreens = () => {
  const root = navigationReference.getRootState();
  const tabs = root?.routes.find(({ name }) => name === Routes.TABS_NAVIGATION)?.state;
  if (tabs) {
    const routes = tabs.routes.map(({ name }) => ({ name }));
    navigationReference.dispatch({
      ...CommonActions.reset({ index: tabs.index ?? 0, routes }),
      target: tabs.key,
    });
  }
};

/** The forms over the tabs that belong to a customer. */
const flows: readonly string[] = [
  Routes.DELAY_REPAY_CLAIM_NAVIGATION,
  Routes.PRIORITY_SEAT_NAVIGATION,
  Routes.REPORT_FAULT_NAVIGATION,
  Routes.FEEDBACK_MODAL,
  Routes.OCDR_SETUP_NAVIGATION,
  Routes.OCDR_JOURNEY_NAVIGATION,
  Routes.ASSIST_BOOKING_NAVIGATION,
  Routes.ASSIST_BOOKING_EDITION_NAVIGATION,
  Routes.PROFILE_CREATION_NAVIGATION,
  Routes.PROFILE_EDITION_NAVIGATION,
  Routes.CREATE_ALERT_NAVIGATION,
  Routes.DRC_FORM,
];

/**
 * Forms close, and every tab returns to its first screen, as soon as their customer has gone; a payment goes on
 * without its screen. A customer whose sign-in has expired finds everything as it was.
 */
export const useTabReset = () => {
  const owner = useSelector(getOwnerId);
  const shownOwner = useRef(owner);

  useEffect(() => {
    const hasLeft = shownOwner.current !== null && shownOwner.current !== owner;
    shownOwner.current = owner;
    if (hasLeft) {
      closeForms(({ name }) => flows.includes(name));
      openFirstScreens();
    }
  }, [owner]);
};

import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { generateDictionary } from '@/i18n/dictionary';
import { createFormatMessage } from '@/i18n/formatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { getRootRoute, type InnerScreen, navigate, navigationReference } from './navigation';
import { rememberCustomer } from './session/rememberCustomer';

/** What customers type in over the tabs. */
const forms: readonly string[] = [
  Routes.AUTH_NAVIGATION,
  Routes.PROFILE_CREATION_NAVIGATION,
  Routes.PROFILE_EDITION_NAVIGATION,
  Routes.ASSIST_BOOKING_NAVIGATION,
  Routes.ASSIST_BOOKING_EDITION_NAVIGATION,
  Routes.PRIORITY_SEAT_NAVIGATION,
  Routes.REPORT_FAULT_NAVIGATION,
  Routes.CREATE_ALERT_NAVIGATION,
  Routes.DELAY_REPAY_CLAIM_NAVIGATION,
  Routes.OCDR_SETUP_NAVIGATION,
  Routes.OCDR_JOURNEY_NAVIGATION,
  Routes.DRC_FORM,
];

/** Everything that was typed before them has been sent. */
const lastScreens: readonly string[] = [
  Routes.PRIORITY_SEAT_COMPLETE,
  Routes.REPORT_FAULT_CONFIRMATION,
  Routes.CREATE_ALERT_CONFIRMATION,
  Routes.DELAY_REPAY_CLAIM_SUCCESS,
  Routes.DRC_ORDER_CONFIRMATION,
];

/** Screens in the stacks of forms that are no step of them. */
const otherScreens: readonly string[] = [
  Routes.LOGIN,
  Routes.FORGOT_PASSWORD,
  Routes.FORGOT_PASSWORD_SUCCESSFUL,
  Routes.ACCOUNT_LOCKED,
  Routes.CUSTOMER_SERVICE,
  Routes.DELAY_REPAY_CLAIMS,
  Routes.DELAY_REPAY_CLAIMS_FILTERS,
  // Their sections save themselves.
  Routes.EDIT_A11Y_PROFILE,
  Routes.EDIT_ASSIST_BOOKING,
];

type Open = NavigationState | PartialState<NavigationState>;

/** What is open, from the tabs to the front. */
const getOpenRoutes = (): Open['routes'] =>
  (navigationReference.isReady() && navigationReference.getRootState()?.routes) || [];

const holdsTyped = (steps: Open['routes']) => {
  const last = steps.findLast(({ name }) => !otherScreens.includes(name));
  return last !== undefined && !lastScreens.includes(last.name);
};

const getAbove = (routes: Open['routes'], name: string | undefined) =>
  routes.slice(routes.findLastIndex((route) => route.name === name) + 1);

/**
 * Whether a form that is being typed would go if this screen of the root stack were opened: all that lies over an
 * open one goes, the log-in with the form beneath it. `inner` is the screen to open in it, if its others stay.
 */
const wouldCloseForm = (name: string, inner?: string) => {
  const routes = getOpenRoutes();
  const target = routes.findLast((route) => route.name === name);
  if (!target) {
    return false;
  }
  const steps = target.state?.routes ?? [];
  const isInnerOpen = inner === undefined || steps.some((step) => step.name === inner);
  return [
    { name, closing: isInnerOpen ? getAbove(steps, inner) : [] },
    ...getAbove(routes, name).map((route) => ({
      name: route.name,
      closing: route.state?.routes ?? [],
    })),
  ].some((open) => forms.includes(open.name) && holdsTyped(open.closing));
};

/** Asks before a form that is being typed gives way to a screen of the root stack that `goOn` opens. */
export const askToLeaveForm = (goOn: () => void, name: string, inner?: string) => {
  if (!wouldCloseForm(name, inner)) {
    goOn();
    return;
  }
  const formatMessage = createFormatMessage(generateDictionary(Config.appTenant));
  showSystemAlert(formatMessage('forms.leave.title'), formatMessage('forms.leave.text'), [
    { text: formatMessage('actionModal.formClose.leftButtonText'), isCancel: true },
    { text: formatMessage('actionModal.formClose.rightButtonText'), onPress: goOn },
  ]);
};

export const isAnythingOverTabs = () => {
  const routes = getOpenRoutes();
  const tabs = routes.findLastIndex(({ name }) => name === Routes.TABS_NAVIGATION);
  return tabs >= 0 && tabs < routes.length - 1;
};

export const isFormBeingTyped = () => wouldCloseForm(Routes.TABS_NAVIGATION);

/**
 * For what opens by itself in a tab: waits until nothing lies over the tabs, be it a form or the ticket that is shown
 * at the barrier. Another customer gets nothing of it.
 */
export const openInFreeTabs = (open: () => void) => {
  if (!isAnythingOverTabs()) {
    open();
    return;
  }
  const isSameCustomer = rememberCustomer();
  const stopWaiting = navigationReference.addListener('state', () => {
    if (!isAnythingOverTabs()) {
      stopWaiting();
      if (isSameCustomer()) {
        open();
      }
    }
  });
};

/** Closes some of what lies over the tabs, wherever it lies. */
export const closeForms = (isClosing: (form: Open['routes'][number]) => boolean) => {
  const root = navigationReference.getRootState();
  const routes = root?.routes.filter((form) => !isClosing(form)) ?? [];
  if (root && routes.length < root.routes.length) {
    const state = { ...root, routes, index: routes.length - 1 } as typeof root;
    navigationReference.dispatch({ ...CommonActions.reset(state), target: root.key });
  }
};

/** The screens that must not be left at the moment, such as a payment over the tabs. */
const held = new Set<object>();
let openLater: (() => void) | undefined;

/** What the customer opens from outside waits until the returned function is called. */
export const holdScreen = () => {
  const screen = {};
  held.add(screen);
  return () => {
    held.delete(screen);
    if (held.size === 0) {
      const open = openLater;
      openLater = undefined;
      open?.();
    }
  };
};

/** Opens what a message or a link leads to. Whatever the customer is typing asks first, and a payment ends first. */
export const openFromOutside = (name: Routes, params?: InnerScreen) => {
  const target = [getRootRoute(name), params?.screen] as const;
  const open = () => askToLeaveForm(() => navigate(name, params), ...target);
  if (held.size === 0) {
    open();
    return;
  }
  const isSameCustomer = rememberCustomer();
  openLater = () => {
    if (!isSameCustomer()) {
      return;
    }
    if (isFormBeingTyped()) {
      open();
    } else {
      // The confirmation of what was paid is in front, and is read first.
      openInFreeTabs(open);
    }
  };
};

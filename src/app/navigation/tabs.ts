import type { ComponentType } from 'react';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import {
  Home,
  HomeFilled,
  Live,
  LiveFilled,
  Menu,
  MenuFilled,
  Plan,
  PlanFilled,
  Ticket,
  TicketFilled,
} from '@/theme/icons/tabs';
import type { Icon } from '@/theme/icons/toStyledIcon';
import { HomeNavigation } from './HomeNavigation';
import { lazyScreen } from './lazyScreen';
import type { TabParameters } from './routeParameters';

export interface TabDescriptor {
  readonly key: keyof TabParameters;
  /** A second press returns to it. */
  readonly mainScreen: Routes;
  readonly navIcon: { readonly default: Icon; readonly active: Icon };
  readonly screenComponent: ComponentType;
  /** What product analytics calls a press. */
  readonly pressEvent: string;
}

export const tabs: readonly TabDescriptor[] = [
  {
    key: Routes.HOME,
    mainScreen: Routes.HOME_MAIN,
    navIcon: { default: Home, active: HomeFilled },
    screenComponent: HomeNavigation,
    pressEvent: MIXPANEL_PROPERTY.HOME_TAB_CLICKED,
  },
  {
    key: Routes.PLAN,
    mainScreen: Routes.PLAN_JOURNEY_PLANNER,
    navIcon: { default: Plan, active: PlanFilled },
    screenComponent: lazyScreen((code) => code.PlanNavigation),
    pressEvent: MIXPANEL_PROPERTY.PLAN_TAB_CLICKED,
  },
  {
    key: Routes.LIVE,
    mainScreen: Routes.LIVE_MAIN,
    navIcon: { default: Live, active: LiveFilled },
    screenComponent: lazyScreen((code) => code.LiveNavigation),
    pressEvent: MIXPANEL_PROPERTY.LIVE_TAB_CLICKED,
  },
  {
    key: Routes.TICKETS,
    mainScreen: Routes.TICKETS_MAIN,
    navIcon: { default: Ticket, active: TicketFilled },
    screenComponent: lazyScreen((code) => code.TicketsNavigation),
    pressEvent: MIXPANEL_PROPERTY.MY_TICKETS_TAB_CLICKED,
  },
  {
    key: Routes.MENU,
    mainScreen: Routes.MENU_MAIN,
    navIcon: { default: Menu, active: MenuFilled },
    screenComponent: lazyScreen((code) => code.MenuNavigation),
    pressEvent: MIXPANEL_PROPERTY.MENU_TAB_CLICKED,
  },
];

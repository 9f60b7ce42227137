import type { HomeParts } from './Home';
import { UnreadAlertsBell } from './UnreadAlertsBell';
import { WidgetList } from './WidgetList';

/** All of Home that a browser gets after the first screen. */
export const homeParts: HomeParts = { UnreadAlertsBell, WidgetList };

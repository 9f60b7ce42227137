/*
 * Merges the icon modules into one table, from which the type of the valid names is derived. What
 * those modules export becomes an icon name, so their helpers must stay unexported. Where two
 * share a name, the later spread wins.
 */
import * as accessibility from './accessibility';
import * as alerts from './alerts';
import * as carbon from './carbon';
import * as contact from './contact';
import * as controls from './controls';
import * as delayRepay from './delayRepay';
import * as menu from './menu';
import * as networks from './networks';
import * as operators from './operators';
import * as payment from './payment';
import * as places from './places';
import * as seatAvailability from './seatAvailability';
import * as smartcard from './smartcard';
import * as tabs from './tabs';
import * as tickets from './tickets';
import * as time from './time';
import * as toilets from './toilets';
import * as travel from './travel';

/** Every icon by its name, for whoever finds the name in data. */
export const icons = {
  ...accessibility,
  ...alerts,
  ...carbon,
  ...contact,
  ...controls,
  ...delayRepay,
  ...menu,
  ...networks,
  ...operators,
  ...payment,
  ...places,
  ...seatAvailability,
  ...smartcard,
  ...tabs,
  ...tickets,
  ...time,
  ...toilets,
  ...travel,
};
/**
 * Exists only for the compiler: a name that arrives as data still has to be checked against the
 * table.
 */
export type IconName = keyof typeof icons;

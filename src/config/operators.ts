/*
 * Operator codes and the tables that lead to them from the names in live data and from the app's
 * tenants. `AppTenants` supplies the keys of the tenant table while this module loads, so
 * `tenants` must be evaluated first. The tenant table is typed over `AppTenants`, so a new tenant
 * does not compile until it has an entry. The name tables take plain text as key, and an unknown
 * name or code gives `undefined`.
 */
import { AppTenants } from './tenants';

/**
 * `LONDON_TRAMS` is '*C', so code that expects two letters, or puts a code into a regular
 * expression unescaped, fails on it.
 */
export const OperatorCode = {
  LONDON_TRAMS: '*C',
  AW: 'AW',
  CC: 'CC',
  CH: 'CH',
  CS: 'CS',
  EM: 'EM',
  GC: 'GC',
  VM: 'VM',
  GR: 'GR',
  GW: 'GW',
  PB: 'PB',
  HT: 'HT',
  HX: 'HX',
  IL: 'IL',
  LE: 'LE',
  LN: 'LN',
  LO: 'LO',
  ME: 'ME',
  NT: 'NT',
  QH: 'QH',
  KV: 'KV',
  OV: 'OV',
  SR: 'SR',
  SW: 'SW',
  SX: 'SX',
  FN: 'FN',
  TP: 'TP',
  TW: 'TW',
  VT: 'VT',
  LM: 'LM',
  XC: 'XC',
  XR: 'XR',
  LT: 'LT',
} as const;
/**
 * 'NR' is not in this union, although the name tables below use it. That is one reason why they
 * are typed with plain strings: with `OperatorCode` as the type, their 'NR' entries would not
 * compile.
 */
export type OperatorCode = (typeof OperatorCode)[keyof typeof OperatorCode];

/**
 * Typed as plain strings so that `includes` accepts a code taken from live data without a cast.
 * `KV` is a tenant's operator code too, but it is not in this list.
 */
export const HVLOperators: readonly string[] = [
  OperatorCode.PB,
  OperatorCode.VM,
  OperatorCode.OV,
  OperatorCode.FN,
];

/** By the operator names in live data. */
export const OPERATOR_NAMES_TO_CODES: Readonly<Record<string, string>> = {
  'Network Rail': 'NR',
  TfL: 'XR',
  Velmoor: 'VM',
  Pemberlo: 'PB',
  c2c: 'CC',
  'Transport for Wales': 'AW',
  'Chiltern Railways': 'CH',
  'Caledonian Sleeper': 'CS',
  'East Midlands Railway': 'EM',
  'Grand Central Railway': 'GC',
  'London North Eastern Railway': 'GR',
  'Great Western Railway': 'GW',
  'Pemberlo Trains': 'PB',
  'Hull Trains': 'HT',
  'Heathrow Express': 'HX',
  'Island Line': 'IL',
  'Greater Anglia': 'LE',
  'West Midlands Trains': 'LN',
  'London Overground': 'LO',
  Merseyrail: 'ME',
  Northern: 'NT',
  Hovertravel: 'QH',
  Kelvora: 'KV',
  Orvane: 'OV',
  ScotRail: 'SR',
  'South Western Railway': 'SW',
  Fennavar: 'FN',
  'TransPennine Express': 'TP',
  'Tyne & Wear Metro': 'TW',
  'Avanti West Coast': 'VT',
  CrossCountry: 'XC',
  'Elizabeth line': 'XR',
  'London Underground': 'LT',
};

/** The operator of each tenant's own trains; Quindle runs none. */
export const OperatorCodesByBrands: Readonly<Record<AppTenants, OperatorCode | ''>> = {
  [AppTenants.KELVORA]: OperatorCode.KV,
  [AppTenants.FENNAVAR]: OperatorCode.FN,
  [AppTenants.ORVANE]: OperatorCode.OV,
  [AppTenants.PEMBERLO]: OperatorCode.PB,
  [AppTenants.VELMOOR]: OperatorCode.VM,
  [AppTenants.QUINDLE]: '',
};

/** The names of the operators that run stations, by code. */
export const TOC: Readonly<Record<string, string>> = {
  NR: 'Network Rail',
  OV: 'Orvane',
  FN: 'Fennavar',
  XR: 'TfL',
  KV: 'Kelvora',
};

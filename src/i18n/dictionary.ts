import { AppTenants } from '@/config/tenants';
import { type IdOfAny, joinTables } from './joinTables';
import { baseMessages, baseTables } from './messages/base';
import { messages as fennavar } from './tenants/fennavar';
import { messages as kelvora } from './tenants/kelvora';
import { messages as orvane } from './tenants/orvane';
import { messages as pemberlo } from './tenants/pemberlo';
import { messages as quindle } from './tenants/quindle';
import { messages as velmoor } from './tenants/velmoor';

/** A build speaks for one tenant only and need not make the tables of the others. */
const tenantMessages = {
  [AppTenants.KELVORA]: () => kelvora,
  [AppTenants.FENNAVAR]: () => fennavar,
  [AppTenants.QUINDLE]: () => quindle,
  [AppTenants.ORVANE]: () => orvane,
  [AppTenants.VELMOOR]: () => velmoor,
  [AppTenants.PEMBERLO]: () => pemberlo,
};

/** Every id that has a text in at least one tenant's app. */
export type MessageId =
  | keyof typeof baseMessages
  | IdOfAny<ReturnType<(typeof tenantMessages)[keyof typeof tenantMessages]>>;

export type Dictionary = Readonly<Partial<Record<MessageId, string>>>;

const dictionaries = new Map<string, Dictionary>();

/** The shared texts with the tenant's own written over them; one table per tenant, made once. */
export const generateDictionary = (tenant?: string): Dictionary => {
  const known = dictionaries.get(tenant ?? '');
  if (known) return known;
  const own = Object.entries(tenantMessages).find(([name]) => name === tenant)?.[1]();
  if (!own) return baseMessages;
  const dictionary: Dictionary = joinTables([() => own, ...baseTables]);
  dictionaries.set(tenant ?? '', dictionary);
  return dictionary;
};

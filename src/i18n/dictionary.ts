import { AppTenants } from '@/config/tenants';
import { type IdOfAny, joinTables } from './joinTables';
import { baseMessages, baseTables } from './messages/base';
import { tables as fennavar } from './tenants/fennavar';
import { tables as kelvora } from './tenants/kelvora';
import { tables as orvane } from './tenants/orvane';
import { tables as pemberlo } from './tenants/pemberlo';
import { tables as quindle } from './tenants/quindle';
import { tables as velmoor } from './tenants/velmoor';

/**
 * The texts that differ from the shared ones. If several tables of a tenant have the same id, the
 * first one counts.
 */
const tenantTables = {
  [AppTenants.KELVORA]: () => kelvora,
  [AppTenants.FENNAVAR]: () => fennavar,
  [AppTenants.QUINDLE]: () => quindle,
  [AppTenants.ORVANE]: () => orvane,
  [AppTenants.VELMOOR]: () => velmoor,
  [AppTenants.PEMBERLO]: () => pemberlo,
};

/** Every id that has a text for at least one tenant. */
export type MessageId =
  | keyof typeof baseMessages
  | IdOfAny<ReturnType<(typeof tenantTables)[keyof typeof tenantTables]>[number]>;

export type Dictionary = Readonly<Partial<Record<MessageId, string>>>;

const dictionaries = new Map<string, Dictionary>();

/** The shared texts, replaced by the tenant's own where it has them. */
export const generateDictionary = (tenant?: string): Dictionary => {
  const known = dictionaries.get(tenant ?? '');
  if (known) return known;
  const own = Object.entries(tenantTables).find(([name]) => name === tenant)?.[1]();
  if (!own) return baseMessages;
  const dictionary: Dictionary = joinTables([...own.map((table) => () => table), ...baseTables]);
  dictionaries.set(tenant ?? '', dictionary);
  return dictionary;
};

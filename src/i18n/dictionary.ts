import { AppTenants } from '@/config/tenants';
import { joinTables } from './joinTables';
import { type BaseId, baseMessages, baseTables } from './messages/base';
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

/** The ids without a shared text: only some tenants have one. */
type OwnId =
  | 'configureHomeScreen.widget.routes.label'
  | 'homeScreen.sr.welcome'
  | `addCommonJourneyModal.${'fennavar' | 'Orvane' | 'pemberlo' | 'quindle' | 'velmoor'}Checkbox.${'label' | 'subLabel'}`
  | `commonJourneyItem.${'fn' | 'ov' | 'pb' | 'vm'}`
  | `drClaim.drClaim.delayReasonDetails.${'abandonedJourney' | 'other'}.blocked`
  | `oneClickDR.setup.compensation.option.charity.${'dec' | 'nhs'}.${'title' | 'subtitle'}`
  | `stepFreeModal.quindle.${'appLink' | 'assistanceInfo' | 'passengerAssistApp' | 'passengerAssistWebsite' | 'phoneNumber' | 'text' | 'textphone' | 'websiteLink'}`;

/** Every id that has a text for at least one tenant. */
export type MessageId = BaseId | OwnId;

/**
 * Write a tenant's tables without `...` inside: the compiler would overlook a misspelt id there.
 */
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

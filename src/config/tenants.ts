export const AppTenants = {
  KELVORA: 'kelvora',
  FENNAVAR: 'fennavar',
  QUINDLE: 'quindle',
  ORVANE: 'orvane',
  VELMOOR: 'velmoor',
  PEMBERLO: 'pemberlo',
} as const;
export type AppTenants = (typeof AppTenants)[keyof typeof AppTenants];

export const HVLAppTenants = {
  FENNAVAR: AppTenants.FENNAVAR,
  ORVANE: AppTenants.ORVANE,
  VELMOOR: AppTenants.VELMOOR,
  PEMBERLO: AppTenants.PEMBERLO,
} as const;
export type HVLAppTenants = (typeof HVLAppTenants)[keyof typeof HVLAppTenants];

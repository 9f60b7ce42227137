import { useMemo } from 'react';
import { useConfig } from '@/config/Config';
import { HVLAppTenants } from '@/config/tenants';

const tenants: readonly string[] = Object.values(HVLAppTenants);

/** Whether the brand is one of the group whose refund reasons differ between e-tickets and others. */
export const useHVL = () => {
  const { appTenant } = useConfig();
  return useMemo(() => ({ isHVL: tenants.includes(appTenant), appTenant }), [appTenant]);
};

import { Screen } from '@/components/layout/Screen';
import { EmergencyContacts } from '@/features/menu/EmergencyContacts';
import { useFormatMessage } from '@/i18n/useFormatMessage';

export const EmergencyHelplines = () => (
  <Screen title={useFormatMessage()('emergencyHelplines.screenTitle')}>
    <EmergencyContacts showTransportPoliceCTA />
  </Screen>
);

import { EmergencyContacts } from '@/components/contacts/EmergencyContacts';
import { Screen } from '@/components/layout/Screen';
import { useFormatMessage } from '@/i18n/useFormatMessage';

export const EmergencyHelplines = () => (
  <Screen title={useFormatMessage()('emergencyHelplines.screenTitle')}>
    <EmergencyContacts showTransportPoliceCTA />
  </Screen>
);

import { useState } from 'react';
import { FormTextInput } from '@/components/forms/FormTextInput';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { getApiBaseUrl, setApiBaseUrl } from '@/services/gateway/baseUrl';
import { DevButton, DevCard } from './DevCard';

/** Lets developers choose another back end until the app is restarted. */
export const CustomApiGateway = () => {
  const formatMessage = useFormatMessage();
  const [host, setHost] = useState(() => getApiBaseUrl().replace(/^https?:\/\//, ''));
  const title = formatMessage('settingsScreen.dev.customApiGateway.title');

  const apply = () => {
    const address = `https://${host}`;
    setApiBaseUrl(address);
    showSystemAlert(formatMessage('settingsScreen.dev.customApiGateway.confirmation'), address);
  };

  return (
    <DevCard title={title}>
      <FormTextInput
        accessibilityLabel={title}
        value={host}
        onChangeText={setHost}
        autoCorrect={false}
        autoCapitalize="none"
        keyboardType="url"
      />
      <DevButton label="Set" onPress={apply} />
    </DevCard>
  );
};

import { View } from 'react-native';
import { FormPage } from '@/components/forms/FormPage';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { PageLinkText } from '@/components/modals/PageLinkText';
import { ScreenError } from '@/components/status/ScreenError';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { useConfig } from '@/config/Config';
import { FirebaseRemoteConfig } from '@/config/remoteConfig';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useFirebaseRemoteConfig } from '@/services/remoteConfig';
import { useSession } from '@/services/session/useSession';
import { useCustomerProfile } from '../useCustomerProfile';
import { Consents } from './Consents';
import { JourneyAlertsItem } from './JourneyAlertsItem';
import { OCDRItem } from './OCDRItem';
import { PreferenceHeading } from './PreferenceSection';
import { QorbImageItem } from './photo/QorbImageItem';

/** What the customer wants to hear of, and how. */
export const Preferences = () => {
  const formatMessage = useFormatMessage();
  const { privacyPolicyUrl, enableNativeOCDRFeature } = useConfig();
  const hasJourneyAlerts = useFirebaseRemoteConfig(FirebaseRemoteConfig.OS_FLAG);
  const { customerId } = useSession();
  const { customerProfile, error, mutate } = useCustomerProfile(customerId);

  if (!customerProfile) {
    // Switches that are all off would tell something untrue.
    return error ? (
      <ScreenError buttonText="delivery.tryAgain" onClickButton={() => mutate()} />
    ) : (
      <ScreenLoading />
    );
  }
  return (
    <DefaultSafeAreaView edges={['left', 'right']}>
      <FormPage>
        <View>
          <PreferenceHeading role="heading">{formatMessage('preferences.title')}</PreferenceHeading>
          <Consents profile={customerProfile} mutate={mutate} />
        </View>
        <PageLinkText
          before={formatMessage('preferences.privacyPolicy.part1')}
          link={formatMessage('preferences.privacyPolicy.part2')}
          after={formatMessage('preferences.privacyPolicy.part3')}
          url={privacyPolicyUrl}
        />
        {enableNativeOCDRFeature && <OCDRItem />}
        {hasJourneyAlerts && <JourneyAlertsItem />}
        <QorbImageItem />
      </FormPage>
    </DefaultSafeAreaView>
  );
};

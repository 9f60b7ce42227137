import { useIsFocused } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { BannerComponent } from '@/components/status/BannerComponent';
import { ScreenError } from '@/components/status/ScreenError';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { BodyText, TitleText } from '@/components/text/presets';
import { APIErrorMessage } from '@/config/apiErrors';
import { BannerState } from '@/config/home';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { updateCustomerInfo } from '@/services/session/updateSession';
import { useSession } from '@/services/session/useSession';
import { useTask } from '@/services/tasks/useTask';
import { dispatch } from '@/store/handle';
import type { OneClickParameters } from '../oneClickParameters';
import { optOut } from '../setUp/subscription';
import { JourneysSection } from './JourneysSection';
import { OptOut } from './OptOut';
import { SettingsCards } from './SettingsCards';
import { useOneClickSettings } from './useOneClickSettings';

type OCDRHomePageProps = NativeStackScreenProps<OneClickParameters, typeof Routes.OCDR_HOME>;

/** What customers who have signed up can see and change. */
export const OCDRHomePage = ({ navigation }: OCDRHomePageProps) => {
  const formatMessage = useFormatMessage();
  const showFailure = useFailureAlert();
  const { customerId, autoDrOptedIn } = useSession();
  const settings = useOneClickSettings(customerId, useIsFocused());

  const { run: leave, isRunning: isLeaving } = useTask(
    async () => {
      if (customerId) {
        await optOut(customerId);
        dispatch(updateCustomerInfo()).catch(() => {});
      }
    },
    { onFailed: () => showFailure(APIErrorMessage.RESET_REPAYMENT) },
  );

  useEffect(() => {
    if (!autoDrOptedIn) {
      navigation.replace(Routes.OCDR_SIGN_UP);
    }
  }, [autoDrOptedIn, navigation]);

  const title = {
    title: formatMessage('oneClickDR.home.title'),
    titleSRLabel: formatMessage('oneClickDR.home.title.sr'),
  };
  if (settings.isError || settings.isLoading || isLeaving) {
    return (
      <Screen {...title} hasOwnScroll>
        {settings.isError ? <ScreenError /> : <ScreenLoading />}
      </Screen>
    );
  }
  return (
    <Screen {...title}>
      <Card>
        <BannerComponent
          state={BannerState.SUCCESS}
          title={formatMessage('oneClickDR.home.tickHeading')}
          withoutMarginBottom
        />
        <BodyText>{formatMessage('oneClickDR.home.tickDescription')}</BodyText>
      </Card>
      <JourneysSection
        favoriteJourneys={settings.favoriteJourneys}
        onManage={() => navigation.navigate(Routes.OCDR_REGULAR_JOURNEYS)}
      />
      <TitleText role="heading">{formatMessage('oneClickDR.home.settingsTitle')}</TitleText>
      <SettingsCards {...settings} />
      <OptOut onAgree={leave} />
    </Screen>
  );
};

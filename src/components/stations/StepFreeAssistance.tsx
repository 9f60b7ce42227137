/*
 * Picks one of three outcomes from the feature flags: a paragraph with a link to the assisted
 * travel screen, a block of information, or nothing.
 */
import { BaseText } from '@/components/text/BaseText';
import { BodyText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { styled } from '@/theme/styled';
import { PassengerAssistanceInfo } from './PassengerAssistanceInfo';

/** How this tenant's customers book help; `onLeave` is called before another screen opens. */
export const StepFreeAssistance = ({ onLeave }: { onLeave: () => void }) => {
  const formatMessage = useFormatMessage();
  const { enablePassengerAssist, enableNativePassengerAssist, enablePassengerAssistInfo } =
    useFeatureFlags();

  if (enablePassengerAssist && enableNativePassengerAssist) {
    const openAssistedTravel = () => {
      // In `StepFreeModal` this is the page's `close`. Nothing else here takes the legend away, so
      // it has to be called as well as `navigate`.
      onLeave();
      // The screen is nested in the menu's navigator, so it is passed as a parameter of that
      // route.
      navigate(Routes.MENU, { screen: Routes.ASSISTED_TRAVEL });
    };
    return (
      <BodyText>
        {formatMessage('stepFreeModal.assistDescription')}
        <Link accessibilityRole="link" onPress={openAssistedTravel}>
          {formatMessage('stepFreeModal.passengerAssistFrom')}
        </Link>
        {formatMessage('stepFreeModal.contactUs')}
      </BodyText>
    );
  }
  // The information needs both other flags off. With `enablePassengerAssist` and
  // `enablePassengerAssistInfo` on but `enableNativePassengerAssist` off, neither branch applies
  // and the result is null.
  const hasOnlyInfo =
    enablePassengerAssistInfo && !enablePassengerAssist && !enableNativePassengerAssist;
  return hasOnlyInfo ? <PassengerAssistanceInfo /> : null;
};

const Link = styled(BaseText)({ fontWeight: 700, textDecorationLine: 'underline' });

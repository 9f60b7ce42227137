import { useState } from 'react';
import { RadioRow } from '@/components/forms/RadioRow';
import { Config } from '@/config/Config';
import { OCDRSetupNotificationOptions } from '@/config/oneClickDelayRepay';
import { Routes } from '@/config/routes';
import { RadioGroup } from '@/features/delayRepay/wizard/RadioGroup';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { OneClickStep } from '../OneClickStep';
import type { SetUpScreenProps } from '../oneClickParameters';
import { closeOneClickForm } from '../openOneClickHome';
import { setupSubscribe } from './setupOCDR';
import { getNotificationOption } from './subscription';
import { useStoredSetting } from './useStoredSetting';

const { EMAIL, APP_NOTIFICATION, EMAIL_AND_APP_NOTIFICATION, NONE } = OCDRSetupNotificationOptions;

const options = [
  [EMAIL, 'email'],
  [APP_NOTIFICATION, 'notifications'],
  [EMAIL_AND_APP_NOTIFICATION, 'emailNotifications'],
] as const;

type Props = SetUpScreenProps<typeof Routes.OCDR_SETUP_NOTIFICATION_PREFERENCES>;

/** Asks by which channels the customer wants to hear of new claims; none is fine, too. */
export const OCDRSetupNotificationPreferences = ({ navigation, route }: Props) => {
  const { isEdit = false, notificationSettings = {} } = route.params ?? {};
  const formatMessage = useFormatMessage();
  const { autoDelayRepayEmail, autoDelayRepayApp } = notificationSettings;
  const [chosen, setChosen] = useState(() =>
    getNotificationOption(autoDelayRepayEmail, autoDelayRepayApp),
  );
  const { run: store, isRunning } = useStoredSetting(setupSubscribe);

  const goOn = () => {
    if (!isEdit) {
      const ocdrSetupForm = { notificaionOption: chosen };
      navigation.navigate(Routes.OCDR_SETUP_COMPENSATION_METHODS, { ocdrSetupForm });
    } else if (chosen === NONE) {
      closeOneClickForm();
    } else {
      store(chosen);
    }
  };

  const title = formatMessage('oneClickDR.setup.notificationsPreferences.title');
  return (
    <OneClickStep
      title={title}
      spokenTitle={formatMessage('oneClickDR.setup.notificationsPreferences.title.sr')}
      heading={formatMessage('oneClickDR.setup.notificationsPreferences.subtitle')}
      hideBackButton
      isEdit={isEdit}
      isBusy={isRunning}
      onNext={goOn}
    >
      <RadioGroup label={title}>
        {options.map(([option, text]) => {
          const label = formatMessage(`oneClickDR.setup.notificationsPreferences.option.${text}`, {
            appName: Config.appDisplayName,
          });
          return (
            <RadioRow
              key={option}
              label={label}
              srLabel={formatMessage('oneClickDR.setup.notificationsPreferences.option.sr', {
                optionName: label,
                isSelected: option === chosen,
              })}
              isSelected={option === chosen}
              onSelect={() => setChosen(option)}
            />
          );
        })}
      </RadioGroup>
    </OneClickStep>
  );
};

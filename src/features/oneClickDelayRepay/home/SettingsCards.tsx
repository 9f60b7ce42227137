import { Routes } from '@/config/routes';
import type { Preferences } from '@/features/account/preferences/requests';
import { describeRepayment } from '@/features/delayRepay/compensation/describeRepayment';
import type { DelayRepayReimbursement } from '@/features/delayRepay/drafts/claimDraft';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import type { CustomerAddress } from '@/services/session/customerProfile';
import { useSession } from '@/services/session/useSession';
import { EditCard } from './EditCard';

interface SettingsCardsProps {
  notificationSettings?: Preferences;
  repayment?: DelayRepayReimbursement;
  address?: CustomerAddress;
}

const getChannelText = ({ autoDelayRepayApp: app, autoDelayRepayEmail: email }: Preferences) => {
  if (email) {
    return app ? 'oneClickDR.home.appAndEmailOption' : 'oneClickDR.home.emailOption';
  }
  return app ? 'oneClickDR.home.appOption' : 'oneClickDR.home.noOptionSelected';
};

const getAddressLines = ({ line1, line2, line3, town, postCode }: CustomerAddress) =>
  [line1, line2, line3, town, postCode, 'United Kingdom'].filter(
    (line) => line !== undefined && line,
  );

/** Opens one step of the sign-up alone. */
const edit = (screen: Routes, params: object) => () =>
  navigate(Routes.OCDR_SETUP_NAVIGATION, {
    screen,
    params: { isEdit: true, ...params },
    initial: true,
  });

export const SettingsCards = ({
  notificationSettings = {},
  repayment = {},
  address,
}: SettingsCardsProps) => {
  const formatMessage = useFormatMessage();
  const { email } = useSession();
  const channels = formatMessage(getChannelText(notificationSettings), { email: email ?? '' });
  return (
    <>
      <EditCard
        item={{
          title: formatMessage('oneClickDR.home.notificationTitle'),
          detailsArr: [channels],
          editScreen: true,
        }}
        accessibilityLabelKey="oneClickDR.home.notificationTitle.sr"
        onEdit={edit(Routes.OCDR_SETUP_NOTIFICATION_PREFERENCES, { notificationSettings })}
      />
      <EditCard
        item={{
          title: formatMessage('oneClickDR.home.repaymentTitle'),
          detailsArr: repayment.method
            ? [describeRepayment(repayment, 'oneClickDR.home.bacs', formatMessage)]
            : [],
          editScreen: true,
        }}
        accessibilityLabelKey="oneClickDR.home.repaymentTitle.sr"
        onEdit={edit(Routes.OCDR_SETUP_COMPENSATION_METHODS, { repaymentMethod: repayment })}
      />
      <EditCard
        item={{
          title: formatMessage('oneClickDR.home.address'),
          detailsArr: address ? (getAddressLines(address) as string[]) : [],
          editScreen: true,
        }}
        accessibilityLabelKey="oneClickDR.home.address.sr"
        onEdit={edit(Routes.OCDR_SETUP_ADDRESS_SELECTION, {})}
      />
    </>
  );
};

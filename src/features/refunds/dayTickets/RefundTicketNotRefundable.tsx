import { BannerPanel } from '@/components/status/BannerPanel';
import { useConfig } from '@/config/Config';
import { BannerState } from '@/config/home';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { InfoPanel, RefundPageLink } from '../refundElements';

const texts = 'menuScreen.refunds.details.exception';

interface RefundTicketNotRefundableProps {
  isAdvanced: boolean;
  isExpired: boolean;
  isUsed: boolean;
}

/** Why none of a fare's tickets can be refunded online, and where to ask instead. */
export const RefundTicketNotRefundable = ({
  isAdvanced,
  isExpired,
  isUsed,
}: RefundTicketNotRefundableProps) => {
  const formatMessage = useFormatMessage();
  const { smartcardRefundContactUrl } = useConfig();
  if (isAdvanced) {
    return (
      <InfoPanel testID="DAY_NOT_REFUNDABLE_IS_ADVANCED">
        <BannerPanel
          bannerState={BannerState.ATTENTION}
          title={formatMessage(`${texts}.advanced.title`)}
        />
        <RefundFormLink reason="advanced" />
        <RefundPageLink
          hasBullet
          before={formatMessage(`${texts}.advanced.contactForm.beforeLink`)}
          link={formatMessage(`${texts}.advanced.contactForm.link`)}
          after={formatMessage(`${texts}.advanced.contactForm.afterLink`)}
          url={smartcardRefundContactUrl}
        />
      </InfoPanel>
    );
  }
  if (isUsed) {
    return (
      <BannerPanel
        bannerState={BannerState.INFO_TRANSPARENT}
        title={formatMessage(`${texts}.used.title`)}
        testId="DAY_NOT_REFUNDABLE_IS_USED"
      />
    );
  }
  return isExpired ? (
    <InfoPanel testID="DAY_NOT_REFUNDABLE_IS_EXPIRED">
      <BannerPanel title={formatMessage(`${texts}.expired.title`)} />
      <RefundFormLink reason="expired" />
    </InfoPanel>
  ) : null;
};

const RefundFormLink = ({ reason }: { reason: 'advanced' | 'expired' }) => {
  const formatMessage = useFormatMessage();
  const { smartcardRefundFormUrl } = useConfig();
  return (
    <RefundPageLink
      hasBullet
      before={formatMessage(`${texts}.${reason}.refundForm.beforeLink`)}
      link={formatMessage(`${texts}.${reason}.refundForm.link`)}
      after={formatMessage(`${texts}.${reason}.refundForm.afterLink`)}
      url={smartcardRefundFormUrl}
    />
  );
};

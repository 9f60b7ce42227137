import { BannerPanel } from '@/components/status/BannerPanel';
import { BannerState } from '@/config/home';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ErrorWrapper, OutcomePage } from './OutcomePage';

/** Tells that the refund of a season ticket was refused. */
export const ItsoRefundsFailure = () => {
  const formatMessage = useFormatMessage();
  return (
    <OutcomePage buttonText="menuScreen.refund.error.default.button.title">
      <ErrorWrapper title={formatMessage('menuScreen.refund.error.default.title')}>
        <BannerPanel
          bannerState={BannerState.INFO_TRANSPARENT}
          centerIcon={false}
          title={formatMessage('menuScreen.refund.error.default.message')}
        />
      </ErrorWrapper>
    </OutcomePage>
  );
};

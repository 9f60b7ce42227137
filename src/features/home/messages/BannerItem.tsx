import { BannerComponent } from '@/components/status/BannerComponent';
import { BannerState } from '@/config/home';
import { isInfoMessage, type ServiceMessage } from '../serviceMessages';
import { BannerModal } from './BannerModal';

const getState = (message: ServiceMessage) => {
  if (isInfoMessage(message)) {
    return BannerState.INFO;
  }
  return message.severity === 0 ? BannerState.WARNING : BannerState.ATTENTION;
};

/** One message; a press opens all of it. */
export const BannerItem = ({ banner }: { banner: ServiceMessage }) => (
  <BannerModal banner={banner}>
    <BannerComponent
      state={getState(banner)}
      title={banner.title}
      withIconCaret
      isIconCentered
      withoutMarginBottom
    />
  </BannerModal>
);

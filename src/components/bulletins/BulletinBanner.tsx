import { BannerComponent } from '@/components/status/BannerComponent';
import { BannerState } from '@/config/home';
import { BulletinType } from '@/config/journeys';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Bulletin } from '@/model/journeyPlan/Journey';
import { getBulletinTitle, getBulletinType } from './bulletinRules';

const states = {
  [BulletinType.INFORMATION]: BannerState.INFO,
  [BulletinType.ALERT]: BannerState.WARNING,
  [BulletinType.DISRUPTION]: BannerState.ATTENTION,
};

/** A bulletin in one line. */
export const BulletinBanner = ({ bulletin }: { bulletin: Bulletin }) => {
  const formatMessage = useFormatMessage();
  return (
    <BannerComponent
      state={states[getBulletinType(bulletin)]}
      title={
        getBulletinTitle(bulletin) ??
        formatMessage('commonJourneyDetails.bulletinsModal.defaultTitle')
      }
      isIconCentered
      withIconCaret
      withoutMarginBottom
    />
  );
};

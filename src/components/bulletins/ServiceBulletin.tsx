import { BannerComponent } from '@/components/status/BannerComponent';
import { BannerState } from '@/config/home';
import { BulletinBanner } from './BulletinBanner';
import { type ServiceNotice, shortenBulletin } from './bulletinRules';
import { ServiceBulletinModal } from './ServiceBulletinModal';

interface ServiceBulletinProps {
  bulletin?: ServiceNotice | null;
  /** Whether a bulletin that is only a text can be opened as well. */
  pressable?: boolean;
}

/** A bulletin in one line; a press opens it in full. */
export const ServiceBulletin = ({ bulletin, pressable = false }: ServiceBulletinProps) => {
  if (!bulletin) {
    return null;
  }
  return typeof bulletin === 'string' ? (
    <ServiceBulletinModal bulletin={bulletin} pressable={pressable}>
      <BannerComponent
        state={BannerState.ATTENTION}
        title={shortenBulletin(bulletin)}
        isIconCentered
        withIconCaret={pressable}
        withoutMarginBottom
      />
    </ServiceBulletinModal>
  ) : (
    <ServiceBulletinModal bulletin={bulletin}>
      <BulletinBanner bulletin={bulletin} />
    </ServiceBulletinModal>
  );
};

import { BulletinType } from '@/config/journeys';
import { MajorDisruption, Warning } from '@/theme/icons/alerts';
import { General } from '@/theme/icons/places';
import { useTheme } from '@/theme/ThemeProvider';

export const BulletinTypeIcon = ({ type }: { type: BulletinType }) => {
  const { icon } = useTheme().semantic;
  switch (type) {
    case BulletinType.DISRUPTION:
      return <MajorDisruption width={22} height={22} color={icon.negative} />;
    case BulletinType.ALERT:
      return <Warning width={22} height={22} color={icon.notice} />;
    default:
      return <General width={30} height={30} color={icon.primary} />;
  }
};
